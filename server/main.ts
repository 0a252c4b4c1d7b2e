import './origins';
import { createApp } from './app';
import { listen } from './listen';
import { drawAhead } from './pictures/library';
import { appOrigin, getSessionSecret, hasPaymentProvider, intercomSecret, isDevelopment, port } from './settings';
import { everyMinute } from './world/everyMinute';

const app = createApp({
  secret: getSessionSecret(),
  appOrigins: [appOrigin],
  isDevelopment,
  hasPaymentProvider,
  intercomSecret,
});
setInterval(() => everyMinute(app.world), 60_000);

// Open connections would keep the process alive.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());

// HOST opens the server to phones in the same network.
const hosts = process.env.HOST ? [process.env.HOST] : ['127.0.0.1', '::1'];
listen(app, port, hosts).then(
  () => {
    console.log(`The local server is at http://localhost:${port}`);
    drawAhead(app.world).catch(console.error);
  },
  (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another with PORT=…` : error.message);
    process.exit(1);
  },
);
