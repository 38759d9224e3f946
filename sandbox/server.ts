/*
 * Serves one sandbox over HTTP, on the port in `PORT` or else 4000, with an optional catalogue
 * size from the command line.
 */
import { createServer } from 'node:http';
import { parseArgs } from 'node:util';

import { keepAliveTimeout, listener } from './listener';
import { createSandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4000);

const { values } = parseArgs({ options: { products: { type: 'string' } } });
const products = values.products === undefined ? undefined : Number(values.products);
// `Number` turns "abc" into NaN, which `isInteger` refuses just like 2.5.
if (products !== undefined && !(Number.isInteger(products) && products > 0))
  throw new Error('--products needs a whole number above 0');

createServer({ keepAliveTimeout }, listener(createSandbox({ products }))).listen(port, () =>
  console.log(`Sandbox back end: http://localhost:${port}/graphql`),
);
