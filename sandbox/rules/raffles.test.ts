/** @jest-environment node */
import { ACCEPT_RAFFLE_OPTIN_MUTATION } from '@/api/raffles/AcceptRaffleOptin';
import { GET_RAFFLE_BY_ID_QUERY } from '@/api/raffles/GetRaffleById';
import { GET_RECENT_AND_ONGOING_RAFFLES_QUERY } from '@/api/raffles/GetRecentAndOngoingRaffles';
import { GET_USER_LUCKY_NUMBER_QUERY } from '@/api/raffles/GetUserLuckyNumber';
import { RAFFLE_PRODUCT_GROUP_PRODUCTS_QUERY } from '@/api/raffles/RaffleProductGroupProducts';
import { RAFFLE_PRODUCTS_QUERY } from '@/api/raffles/RaffleProducts';
import { RAFFLE_PRODUCTS_GROUPS_QUERY } from '@/api/raffles/RaffleProductsGroups';
import { logIn, sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
const sendAsGuest = sandboxClient(sandbox);
const raffle = async (id: string, send = sendAsGuest) =>
  (await send(GET_RAFFLE_BY_ID_QUERY, { raffle_id: id })).data.getRaffleById;
const raffles = async (unit_id: string) =>
  (await sendAsGuest(GET_RECENT_AND_ONGOING_RAFFLES_QUERY, { unit_id })).data.getRecentAndOngoingRaffles;

it('lists raffles of every type and status in the main unit, and none in a unit without raffles', async () => {
  const listed = await raffles('0041');
  const details = await Promise.all(listed.map(({ _id }: { _id: string }) => raffle(_id)));
  expect(new Set(details.map(({ rules }) => rules.type)).size).toBe(6);
  expect(new Set(details.map(({ status }) => status)).size).toBe(4);
  const prizes = details.flatMap((each) => each.prizes);
  expect(new Set(prizes.map(({ status }) => status)).size).toBe(3);
  expect(new Set(prizes.map(({ _id }) => _id)).size).toBe(prizes.length);
  expect(await raffles('0071')).toEqual([]);
});

it('identifies winners by their tax number alone', async () => {
  const winners = (await raffle('raffle-1')).prizes.flatMap((prize: any) => prize.winners);
  expect(winners).toContainEqual({ document_no: '11122233396' });
  for (const winner of winners) expect(Object.keys(winner)).toEqual(['document_no']);
});

it('asks each shopper to accept the terms once', async () => {
  const { send } = await logIn(sandbox, 'gilda@example.com');
  expect(await raffle('raffle-2', send)).toMatchObject({
    is_optin_accepted: false,
    terms: expect.stringMatching('<p>'),
  });
  await send(ACCEPT_RAFFLE_OPTIN_MUTATION, { raffleId: 'raffle-2', imei: 'device' });
  expect((await raffle('raffle-2', send)).is_optin_accepted).toBe(true);
  const ana = await logIn(sandbox, 'ana@example.com');
  expect((await raffle('raffle-2', ana.send)).is_optin_accepted).toBe(false);
});

it('paginates products, groups and their products, and counts them in the rules', async () => {
  const page = { page: 2, pageSize: 10 };
  const { rules } = await raffle('raffle-3');
  const products = (await sendAsGuest(RAFFLE_PRODUCTS_QUERY, { ...page, raffleId: 'raffle-3' })).data.raffleProducts;
  expect(products.records).toBe(rules.totalProducts);
  expect(products.items).toHaveLength(Math.min(10, products.records - 10));

  const groups = (await sendAsGuest(RAFFLE_PRODUCTS_GROUPS_QUERY, { page: 2, pageSize: 20, raffleId: 'raffle-2' })).data
    .raffleProductGroups;
  expect(groups.items).toHaveLength(groups.records - 20);
  const group = { raffleId: 'raffle-2', productGroupUuid: groups.items[0].id, page: 1, pageSize: 10 };
  const { items } = (await sendAsGuest(RAFFLE_PRODUCT_GROUP_PRODUCTS_QUERY, group)).data.raffleProductGroupProducts;
  expect(items[0].image).toBe(groups.items[0].products[0].image);
});

it('gives shoppers who take part lucky numbers of their own', async () => {
  const numbers = async (username: string, raffle_id: string) => {
    const { send } = await logIn(sandbox, username);
    return (await send(GET_USER_LUCKY_NUMBER_QUERY, { raffle_id })).data.getUserLuckyNumbers;
  };
  const ana = await numbers('ana@example.com', 'raffle-1');
  expect(ana.length).toBeGreaterThan(5);
  expect(new Set(ana.map(({ coupon_id }: any) => coupon_id)).size).toBe(ana.length);
  expect(ana[0].created_at >= ana.at(-1).created_at).toBe(true);
  expect(await numbers('heitor@example.com', 'raffle-1')).toEqual([]);
});

it('serves the regulations as a PDF with a correct cross-reference table', async () => {
  const { rules_url } = await raffle('raffle-1');
  const response = await sandbox.fetch(rules_url);
  expect(response.headers.get('content-type')).toBe('application/pdf');
  const file = Buffer.from(await response.arrayBuffer()).toString('latin1');
  expect(file).toMatch('Aniversário Mercado Vila');
  const table = Number(/startxref\n(\d+)/.exec(file)?.[1]);
  expect(file.slice(table, table + 4)).toBe('xref');
  const offsets = [...file.slice(table).matchAll(/^(\d{10}) 00000 n/gm)].map(([, offset]) => Number(offset));
  offsets.forEach((offset, index) => expect(file.slice(offset)).toMatch(new RegExp(`^${index + 1} 0 obj`)));
  expect((await sandbox.fetch('/rules/other.pdf')).status).toBe(404);
});
