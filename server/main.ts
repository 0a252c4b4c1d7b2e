import './origins';
import { createApp } from './app';
import { listen } from './listen';
import { getSessionSecret } from './secret';
import { appOrigin, isDevelopment, port } from './settings';

const app = createApp({ secret: getSessionSecret(), appOrigins: [appOrigin], isDevelopment });

// HOST opens the server to phones in the same network.
const hosts = process.env.HOST ? [process.env.HOST] : ['127.0.0.1', '::1'];
listen(app, port, hosts).then(
  () => console.log(`The local server is at http://localhost:${port}`),
  (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another with PORT=…` : error.message);
    process.exit(1);
  },
);
