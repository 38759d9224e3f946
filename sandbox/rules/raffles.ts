import type { RaffleRecord } from '../data/raffles';
import { day } from '../dates';
import type { Context, Domain } from '../domain';
import { ApiError } from '../errors';
import { paged } from '../paging';
import { pdf } from '../pdf';
import type { State } from '../state';
import type {
  MutationAcceptRaffleOptinArgs,
  QueryGetRaffleByIdArgs,
  QueryGetRecentAndOngoingRafflesArgs,
  QueryGetUserLuckyNumbersArgs,
  QueryRaffleProductGroupProductsArgs,
  QueryRaffleProductGroupsArgs,
  QueryRaffleProductsArgs,
  RaffleType,
} from '../types.generated';

const findRaffle = ({ raffles }: State, id: string) => raffles.find(({ _id }) => _id === id);

const unitsOf = ({ units }: State, { unitIds }: RaffleRecord) => units.filter(({ _id }) => unitIds.includes(_id));

const isShown = ({ app_start_exhibition_date, app_end_exhibition_date }: RaffleRecord) =>
  app_start_exhibition_date.slice(0, 10) <= day() && app_end_exhibition_date.slice(0, 10) >= day();

const formatDate = (date: string) => date.slice(0, 10).split('-').reverse().join('/');
const formatMoney = (reais: number) => `R$ ${reais.toFixed(2).replace('.', ',')}`;

const participationTexts: Record<RaffleType, (value: number) => string> = {
  BY_COUPON_TOTAL_VALUE: (value) => `Cada ${formatMoney(value)} em compras dão direito a um número da sorte.`,
  BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT: (value) =>
    `Cada ${formatMoney(value)} em compras dão direito a um número da sorte. Produtos participantes dão números extras.`,
  BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT_GROUPS_WITH_CUMULATIVE: (value) =>
    `Cada ${formatMoney(value)} em compras dão direito a um número da sorte. Os grupos de produtos participantes dão chances extras, que se acumulam.`,
  BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT: (value) =>
    `Cada ${formatMoney(value)} em compras que incluam um produto participante dão direito a um número da sorte.`,
  BY_SELECTED_ITEMS_QUANTITY: (value) =>
    `Cada ${value} unidades de produtos selecionados dão direito a um número da sorte.`,
  BY_SELECTED_ITEMS_VALUE: (value) =>
    `Cada ${formatMoney(value)} em produtos selecionados dão direito a um número da sorte.`,
};

const limitText = (count: number | null, of: string) =>
  count ? [`Limite de números da sorte por ${of}: ${count}.`] : [];

const regulationsPdf = (state: State, raffle: RaffleRecord) =>
  pdf(`Regulamento: ${raffle.title}`, [
    `Certificado de autorização nº ${raffle.register_number}.`,
    '# 1. Período de participação',
    `Valem as compras feitas de ${formatDate(raffle.start_date)} a ${formatDate(raffle.end_date)}.`,
    '# 2. Lojas participantes',
    ...unitsOf(state, raffle).map(({ name, address }) => `${name}: ${address}.`),
    '# 3. Como participar',
    'Podem participar os clientes do clube que informarem o CPF ou o CNPJ no caixa.',
    participationTexts[raffle.rules.type](raffle.rules.value),
    ...limitText(raffle.max_numbers_per_coupon, 'compra'),
    ...limitText(raffle.max_numbers_per_person, 'participante'),
    '# 4. Prêmios e datas dos sorteios',
    ...raffle.prizes.map(({ title, raffle_date }) => `${formatDate(raffle_date)}: ${title}.`),
    '# 5. Entrega dos prêmios',
    'Os sorteados são avisados por telefone em até cinco dias úteis e têm 180 dias para retirar o prêmio. O prêmio não pode ser trocado por dinheiro.',
    '# 6. Disposições gerais',
    'Funcionários das lojas participantes não concorrem. Ao participar, o cliente aceita este regulamento.',
  ]);

const isAccepted = ({ acceptedBy }: RaffleRecord, { shopperOrNull }: Context) =>
  acceptedBy.includes(shopperOrNull()?.id ?? '');

export const raffles: Domain = {
  queries: {
    getRecentAndOngoingRaffles: ({ unit_id }: QueryGetRecentAndOngoingRafflesArgs, { state }) =>
      state.raffles.filter(
        (raffle) => isShown(raffle) && unitsOf(state, raffle).some(({ id_erp }) => id_erp === unit_id),
      ),
    getRaffleById: ({ raffle_id }: QueryGetRaffleByIdArgs, { state }) => findRaffle(state, raffle_id) ?? null,
    raffleProducts: ({ raffleId, ...pages }: QueryRaffleProductsArgs, { state }) =>
      paged(findRaffle(state, raffleId)?.products ?? [], pages),
    raffleProductGroups: ({ raffleId, ...pages }: QueryRaffleProductGroupsArgs, { state }) =>
      paged(findRaffle(state, raffleId)?.groups ?? [], pages),
    raffleProductGroupProducts: (
      { raffleId, productGroupUUID, ...pages }: QueryRaffleProductGroupProductsArgs,
      { state },
    ) =>
      paged(findRaffle(state, raffleId)?.groups.find(({ uuid }) => uuid === productGroupUUID)?.products ?? [], pages),
    getUserLuckyNumbers: ({ raffle_id }: QueryGetUserLuckyNumbersArgs, { state, shopper }) => {
      const { id } = shopper();
      return (findRaffle(state, raffle_id)?.luckyNumbers ?? []).filter(({ personId }) => personId === id);
    },
  },
  mutations: {
    acceptRaffleOptin: ({ raffleId }: MutationAcceptRaffleOptinArgs, { state, shopper }) => {
      const { id } = shopper();
      const raffle = findRaffle(state, raffleId);
      if (!raffle) throw new ApiError('Este sorteio não existe mais.');
      if (!raffle.acceptedBy.includes(id)) raffle.acceptedBy.push(id);
      return { _id: raffleId };
    },
  },
  fields: {
    Raffle: {
      units: (raffle: RaffleRecord, _, { state }) => unitsOf(state, raffle),
      is_optin_accepted: (raffle: RaffleRecord, _, context) => isAccepted(raffle, context),
      rules: ({ rules, products, groups }: RaffleRecord) => ({
        ...rules,
        totalProducts: products.length,
        totalProductGroups: groups.length,
      }),
    },
    RafflePrize: {
      winners: ({ winnerIds }: RaffleRecord['prizes'][number], _, { state }) =>
        state.people.filter(({ id }) => winnerIds.includes(id)).map(({ documentNo }) => ({ document_no: documentNo })),
    },
  },
  routes: {
    '/rules/': ({ pathname }, state) => {
      const raffle = findRaffle(state, pathname.slice('/rules/'.length).replace('.pdf', ''));
      if (!raffle) return new Response('No such document', { status: 404 });
      return new Response(regulationsPdf(state, raffle), { headers: { 'content-type': 'application/pdf' } });
    },
  },
};
