"""SVG as plain text: every function returns a fragment, and fragments are joined with +.

A shape is path data or points (see curves.py). A paint is a colour, or what `gradient` or `glow` return.
"""

import hashlib
import re

from . import curves

# Gradients, clips and filters are named after their own text, so one table serves every document.
_definitions = {}


def define(tag, attributes, content):
    """Keeps a definition for the documents that use it, and returns the "url(#...)" by which they do."""
    name = "d" + hashlib.md5(f"{tag}{attributes}{content}".encode()).hexdigest()[:12]
    _definitions[name] = f'<{tag} id="{name}" {attributes}>{content}</{tag}>'
    return f"url(#{name})"


def redefined(reference, change):
    """The reference to a copy of a definition, whose content is what `change` makes of it."""
    tag, attributes, content = re.fullmatch(
        r'<(\w+) id="\w+" ([^>]*)>(.*)</\w+>', _definitions[reference[5:-1]]
    ).groups()
    return define(tag, attributes, change(content))


def document(content, view, size=None):
    """A whole SVG file that shows the rectangle `view` (x, y, width, height) in `size` pixels."""
    width, height = size or view[2:]
    used, unread = {}, [content]
    while unread:
        for name in re.findall(r"url\(#(\w+)\)", unread.pop()):
            if name not in used:
                used[name] = _definitions[name]
                unread.append(used[name])
    return (
        f'<svg xmlns="http://www.w3.org/2000/svg" width="{width}" height="{height}" '
        f'viewBox="{" ".join(f"{value:g}" for value in view)}" stroke-linejoin="round">'
        f'<defs>{"".join(used.values())}</defs>\n{content}</svg>\n'
    )


def _opacity(kind, opacity):
    return "" if opacity == 1 else f' {kind}-opacity="{opacity:.3g}"'


# Shapes


def fill(shape, paint, opacity=1):
    return f'<path d="{curves.outline(shape)}" fill="{paint}"{_opacity("fill", opacity)}/>\n'


def stroke(shape, paint, width, opacity=1, dashes=None):
    """A line of even width. `dashes` is a pair: the length of a dash and of a gap."""
    ends = f'stroke-dasharray="{dashes[0]:g} {dashes[1]:g}"' if dashes else 'stroke-linecap="round"'
    return (
        f'<path d="{curves.line(shape)}" fill="none" stroke="{paint}" stroke-width="{width:.3g}" {ends}'
        f'{_opacity("stroke", opacity)}/>\n'
    )


def edged(shape, paint, edge, width=1.3):
    """A filled shape with a thin edge."""
    return f'<path d="{curves.outline(shape)}" fill="{paint}" stroke="{edge}" stroke-width="{width:.3g}"/>\n'


def slivers(lines, paint, width, opacity=1, skew=1):
    """Lines that taper to both ends: a list of them, or one text with "|" between them."""
    lines = lines.split("|") if isinstance(lines, str) else lines
    return fill("".join(curves.sliver(line, width, skew) for line in lines), paint, opacity)


def ellipse(x, y, radius_x, radius_y, paint, opacity=1, turn=0):
    turning = f' transform="rotate({turn:.1f} {x:.1f} {y:.1f})"' if turn else ""
    return (
        f'<ellipse cx="{x:.1f}" cy="{y:.1f}" rx="{radius_x:.1f}" ry="{radius_y:.1f}" fill="{paint}"'
        f'{_opacity("fill", opacity)}{turning}/>\n'
    )


def circle(x, y, radius, paint, opacity=1):
    return ellipse(x, y, radius, radius, paint, opacity)


def rectangle(x, y, width, height, paint, radius=0, opacity=1):
    return (
        f'<rect x="{x:.1f}" y="{y:.1f}" width="{width:.1f}" height="{height:.1f}" rx="{radius:.1f}" '
        f'fill="{paint}"{_opacity("fill", opacity)}/>\n'
    )


def solid(shape, paint, inside="", edge=None, width=1.3):
    """A filled shape, with shadows and patterns `inside` cut to it, and an edge if one is given."""
    path = curves.outline(shape)
    return fill(path, paint) + clipped(path, inside) + (stroke(path, edge, width) if edge else "")


# Paints


def gradient(stops, line=None):
    """A linear gradient: from the shape's top to its bottom, or along `line` (x1, y1, x2, y2).

    The stops are colours at even distances, or tuples (offset, colour) or (offset, colour, opacity).
    """
    text = ""
    for i, stop in enumerate(stops):
        offset, colour, *opacity = (i / (len(stops) - 1), stop) if isinstance(stop, str) else stop
        text += f'<stop offset="{offset:.3g}" stop-color="{colour}"{_opacity("stop", *opacity or [1])}/>'
    along = (
        'gradientUnits="userSpaceOnUse" x1="{:.1f}" y1="{:.1f}" x2="{:.1f}" y2="{:.1f}"'.format(*line)
        if line
        else 'x2="0" y2="1"'
    )
    return define("linearGradient", along, text)


def glow(colour):
    """A paint that fades from the middle of a shape to nothing at its edge. Far cheaper than a blur."""
    return define(
        "radialGradient",
        "",
        "".join(
            f'<stop offset="{offset}" stop-color="{colour}" stop-opacity="{opacity}"/>'
            for offset, opacity in ((0, 1), (0.45, 0.55), (0.75, 0.16), (1, 0))
        ),
    )


def pattern(tile, size, turn=0):
    """A paint that repeats a square tile."""
    return define(
        "pattern",
        f'patternUnits="userSpaceOnUse" width="{size}" height="{size}" ' f'patternTransform="rotate({turn:.0f})"',
        tile,
    )


# Groups


def placed(content, x=0, y=0, scale=1, turn=0, mirror=False):
    """Content whose origin is put at x, y. `scale` is a number or a pair; it is mirrored first and turned last."""
    scale_x, scale_y = scale if isinstance(scale, tuple) else (scale, scale)
    return transformed(
        content,
        f"translate({x:.1f} {y:.1f}) rotate({turn:.1f}) " f"scale({-scale_x if mirror else scale_x:.4g} {scale_y:.4g})",
    )


def transformed(content, transform):
    return content and f'<g transform="{transform}">{content}</g>\n'


def faded(content, opacity):
    return content and f'<g opacity="{opacity:.3g}">{content}</g>\n'


def clipped(shape, content):
    if not content:
        return ""
    clip = define("clipPath", "", f'<path d="{curves.outline(shape)}"/>')
    return f'<g clip-path="{clip}">{content}</g>\n'


def blurred(content, radius):
    """Content out of focus. Filters are what rendering spends its time on: use few, and on small things."""
    blur = define(
        "filter",
        'x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB"',
        f'<feGaussianBlur stdDeviation="{radius:g}"/>',
    )
    return content and f'<g filter="{blur}">{content}</g>\n'
