import { createServer } from 'node:http';

import { listener } from './listener';
import { createSandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4000);

createServer(listener(createSandbox())).listen(port, () =>
  console.log(`Sandbox back end: http://localhost:${port}/graphql`),
);
