/*
 * Gives out the paths of partner pages and serves the pages themselves. Both mutations build a
 * path with `pageOf`, and the `/partners/` route takes the type back out of it and looks up its
 * title, so the two must agree on the format.
 */
import { randomUUID } from 'node:crypto';

import type { Domain } from '../domain';
import { ApiError } from '../errors';
import type {
  CustomUrlType,
  MutationFetchCustomUrlArgs,
  MutationFetchCustomUrlWithCookiesArgs,
} from '../types.generated';

/**
 * The keys double as the route's list of known partners, and the `Record` type makes a missing one
 * a compile error.
 */
const titles: Record<CustomUrlType, string> = {
  ADEKZ: 'Máquina Premiada',
  CARRINHO_CERTO: 'Carrinho Certo',
  CRMALL: 'Clube do Centro de Compras',
  CUPOM_VERDE: 'Cupom Verde',
  TALVEX_MAIS: 'Raspadinha do Rio',
  VIP_COMMERCE: 'Loja dos Sócios',
};

const pageOf = (type: CustomUrlType) => `/partners/${type}`;

export const partners: Domain = {
  mutations: {
    fetchCustomUrl: ({ integration_type: type }: MutationFetchCustomUrlArgs, { shopper, shopperOrNull }) => {
      if (type === 'CUPOM_VERDE') shopper();
      // One address in the state is enough. Without a shopper this is undefined, which counts as
      // living elsewhere.
      const livesInRio = shopperOrNull()?.addresses.some(({ city }) => city?.state?.federativeUnit === 'RJ');
      if (type === 'TALVEX_MAIS' && !livesInRio)
        throw new ApiError('Campanha exclusiva para os estados do Rio de Janeiro (RJ).');
      return pageOf(type);
    },
    fetchCustomUrlWithCookies: (
      { integration_type: type }: MutationFetchCustomUrlWithCookiesArgs,
      { shopperOrNull },
    ) => ({ url: pageOf(type), cookies: shopperOrNull() ? { sessionid: randomUUID() } : null }),
  },
  routes: {
    /** A partner's website: two pages, so that there's something to go back to. */
    '/partners/': ({ pathname }) => {
      // `/partners/CRMALL/rules` gives `CRMALL` and `rules`. Any second segment selects the inner
      // page.
      const [type, inner] = pathname.replace('/partners/', '').split('/');
      // `Object.hasOwn` ignores inherited names such as `toString`, so past this line `type` is a
      // real key and the casts below hold.
      if (!type || !Object.hasOwn(titles, type)) return new Response('No such partner', { status: 404 });
      const page = `<!doctype html><html lang="pt-BR"><meta name="viewport" content="width=device-width"><title>${titles[type as CustomUrlType]}</title>
        <body style="font: 1.25rem system-ui; padding: 2rem"><h1>${titles[type as CustomUrlType]}</h1>
        ${inner ? '<p>Válido em todas as lojas participantes.</p>' : `<p>Esta página é de um parceiro do mercado.</p><a href="/partners/${type}/rules">Ver o regulamento</a>`}`;
      return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
    },
  },
};
