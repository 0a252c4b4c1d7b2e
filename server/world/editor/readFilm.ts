type Film = { type: string; seconds: number };

/** The box of this name among those that fill the bytes. */
function findBox(bytes: Buffer, name: string): Buffer | undefined {
  for (let at = 0; at + 8 <= bytes.length; ) {
    const stated = bytes.readUInt32BE(at);
    const size = stated === 1 ? Number(bytes.readBigUInt64BE(at + 8)) : stated || bytes.length - at;
    if (size < 8) return undefined;
    if (bytes.toString('latin1', at + 4, at + 8) === name)
      return bytes.subarray(at + (stated === 1 ? 16 : 8), at + size);
    at += size;
  }
}

function readMp4(bytes: Buffer): Film | undefined {
  const movie = findBox(bytes, 'ftyp') && findBox(bytes, 'moov');
  const header = movie && findBox(movie, 'mvhd');
  if (!header) return undefined;
  const isWide = header[0] === 1;
  const ticks = isWide ? Number(header.readBigUInt64BE(24)) : header.readUInt32BE(16);
  return { type: 'video/mp4', seconds: ticks / header.readUInt32BE(isWide ? 20 : 12) };
}

function readWebm(bytes: Buffer): Film | undefined {
  if (bytes.readUInt32BE(0) !== 0x1a45dfa3) return undefined;
  const head = bytes.subarray(0, 4096);
  const [wide, narrow] = ['448988', '448984'].map((duration) => head.indexOf(duration, 0, 'hex'));
  if (wide < 0 && narrow < 0) return undefined;
  const milliseconds = wide >= 0 ? head.readDoubleBE(wide + 3) : head.readFloatBE(narrow + 3);
  return { type: 'video/webm', seconds: milliseconds / 1000 };
}

/** What kind of film these bytes are and how long it runs; nothing for what is no film. */
export function readFilm(body: Uint8Array): Film | undefined {
  const bytes = Buffer.from(body.buffer, body.byteOffset, body.length);
  try {
    return readWebm(bytes) ?? readMp4(bytes);
  } catch {
    return undefined; // cut off in the middle of a number
  }
}
