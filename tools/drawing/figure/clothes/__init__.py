"""What she wears. All of it is drawn in body space for the slim, straight body, and fitted by `Body.fit`."""
