import fs from 'node:fs';
import http from 'node:http';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const types = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** Serves an exported app as its host would: packed, cached, and each route from the one page. */
export async function serveFolder(folder) {
  const files = new Map();
  const read = (file) => {
    if (!files.has(file)) files.set(file, gzipSync(fs.readFileSync(file)));
    return files.get(file);
  };
  const find = (address) => {
    const asked = path.join(folder, decodeURIComponent(new URL(address, 'http://localhost').pathname));
    return fs.existsSync(asked) && fs.statSync(asked).isFile() ? asked : path.join(folder, 'index.html');
  };

  const server = http.createServer(({ url }, response) => {
    const file = find(url);
    response.writeHead(200, {
      'content-type': types[path.extname(file)] ?? 'application/octet-stream',
      'content-encoding': 'gzip',
      'cache-control': 'max-age=3600',
    });
    response.end(read(file));
  });
  await new Promise((resolve) => server.listen(0, 'localhost', resolve));

  return {
    port: server.address().port,
    /** The packed size of a file. */
    weigh: (address) => read(find(address)).length,
  };
}
