import { CONFIGURATION_QUERY, LOGIN_MUTATION, ME_QUERY } from '@/api';
import { sandbox, startApp, useSandbox } from '@/testing/sandbox';

useSandbox();
test('smoke', async () => {
  const client = startApp();
  const { data } = await client.query({ query: CONFIGURATION_QUERY, variables: { retailerFlagId: null } });
  console.log(JSON.stringify(data).slice(0, 200), sandbox.log());
});
