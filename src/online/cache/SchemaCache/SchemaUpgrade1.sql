# Every sync lists the live records, the newest first.
CREATE INDEX IF NOT EXISTS storageByTime ON storage (deletedAt, updatedAt)
