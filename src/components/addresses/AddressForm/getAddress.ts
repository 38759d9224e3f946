/*
 * Asks a postal code service for an address and maps the Portuguese fields of the response to a
 * `LocalAddress`. Unknown codes, error statuses and timeouts all reject, so a caller can treat
 * them alike.
 */
import type { LocalAddress } from '@/client/local/LocalState';
import { masks } from '@/utils/masks';
import { readTag } from '@/utils/readTag';

const PUBLIC_SERVICE = 'https://viacep.com.br/';
const TIMEOUT = 10_000;

type LookupResponse = Partial<Record<'cep' | 'logradouro' | 'bairro' | 'localidade' | 'uf' | 'ibge', string>> & {
  erro?: unknown;
};

/** Looks up a postal code, masked or not. Rejects if it's unknown or the lookup fails. */
export async function getAddress(postalCode: string): Promise<LocalAddress> {
  const { cep, logradouro, bairro, localidade, uf, ibge = '', erro } = await lookUp(masks.onlyNumbers(postalCode));
  if (erro) throw new Error('Unknown postal code');
  return {
    id: ibge,
    postalCode: cep ?? null,
    street: logradouro ?? '',
    neighborhood: bairro ?? '',
    city: { id: ibge, name: localidade ?? '', state: { federativeUnit: uf ?? '' } },
    number: '',
    complement: '',
    coordinates: null,
    main: false,
    type: 'HOME',
  };
}

async function lookUp(digits: string): Promise<LookupResponse> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT);
  try {
    // An empty tag also falls back to the public service. The base must end with a slash, because
    // `ws/` is appended directly.
    const service = readTag('POSTAL_CODE_URL') || PUBLIC_SERVICE;
    const response = await fetch(`${service}ws/${digits}/json/`, { signal: controller.signal });
    if (!response.ok) throw new Error(`The postal code service responded with ${response.status}`);
    // The `await` delays `finally` until the body has been read, so the timeout also covers a
    // response that stalls halfway.
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
