import { spawn } from 'node:child_process';
import net from 'node:net';

const running = new Set();

/** Starts a program in a process group of its own, so that ending it ends what it started. */
export function start(command, args, { env, onLine } = {}) {
  const child = spawn(command, args, {
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...env },
  });
  running.add(child);
  child.output = '';
  const take = (chunk) => {
    child.output += chunk;
    if (onLine) for (const line of String(chunk).split('\n')) if (line.trim()) onLine(line);
  };
  child.stdout.on('data', take);
  child.stderr.on('data', take);
  child.done = new Promise((resolve) => {
    child.on('close', (code) => {
      running.delete(child);
      resolve(code ?? 1);
    });
  });
  return child;
}

export function stopAll() {
  for (const child of running) {
    try {
      process.kill(-child.pid, 'SIGTERM');
    } catch {} // it ended by itself
  }
}

export function stopOnSignals() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
    process.on(signal, () => {
      stopAll();
      process.exit(signal === 'SIGINT' ? 0 : 1);
    });
  process.on('exit', stopAll);
}

export const isPortTaken = (port) =>
  new Promise((resolve) => {
    const socket = net.connect({ port, host: 'localhost' });
    socket.on('connect', () => resolve(true) || socket.destroy());
    socket.on('error', () => resolve(false));
  });

export const findFreePort = () =>
  new Promise((resolve, reject) => {
    const server = net.createServer().on('error', reject);
    server.listen(0, 'localhost', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

export async function answers(url, patience = 120_000) {
  const end = Date.now() + patience;
  while (Date.now() < end) {
    try {
      const response = await fetch(url);
      if (response.ok) return response;
    } catch {}
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  throw new Error(`${url} did not answer.`);
}
