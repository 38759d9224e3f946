import type { LocalAddress } from '@/client/local/LocalState';
import { masks } from '@/utils/masks';
import { readTag } from '@/utils/readTag';

const PUBLIC_SERVICE = 'https://viacep.com.br/';
const TIME_LIMIT = 10_000;

type Answer = Partial<Record<'cep' | 'logradouro' | 'bairro' | 'localidade' | 'uf' | 'ibge', string>> & {
  erro?: unknown;
};

/** What is known of a postal code, masked or not. Rejects on any failure. */
export async function getAddress(postalCode: string): Promise<LocalAddress> {
  const { cep, logradouro, bairro, localidade, uf, ibge = '', erro } = await ask(masks.onlyNumbers(postalCode));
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

async function ask(digits: string): Promise<Answer> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), TIME_LIMIT);
  try {
    const service = readTag('POSTAL_CODE_URL') || PUBLIC_SERVICE;
    const response = await fetch(`${service}ws/${digits}/json/`, { signal: request.signal });
    if (!response.ok) throw new Error(`The postal-code service answered ${response.status}`);
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
