import type { Data } from '../domain';
import { logo } from '../pictures';
import type { CartDeliveryType, City, Coordinates, Store, Unit } from '../types.generated';
import { directory } from './directory';
import { flagIds } from './retailer';

const saoPaulo = { id: '35', name: 'São Paulo', federativeUnit: 'SP' };
const minasGerais = { id: '31', name: 'Minas Gerais', federativeUnit: 'MG' };

/** Two of them share their name. */
export const cities = {
  santaAuroraSP: { id: '3501', name: 'Santa Aurora', state: saoPaulo },
  portoJacaranda: { id: '3502', name: 'Porto Jacarandá', state: saoPaulo },
  santaAuroraMG: { id: '3101', name: 'Santa Aurora', state: minasGerais },
  serraDoIpe: { id: '3102', name: 'Serra do Ipê', state: minasGerais },
} satisfies Record<string, Data<City>>;

export type StoreRecord = Data<Store> & {
  id: string;
  ecommerceId: string;
  name: string;
  retailerFlagId: string;
  /** Where the store delivers, and whether it offers pickup; the app never sees this record. */
  service: {
    /** Prefixes of the postal codes that it serves; eight digits for a single one. */
    postalCodes: string[];
    radiusKm: number;
    pickUp: boolean;
    /** The delivery type that the store refuses. */
    refuses?: CartDeliveryType;
  };
};

type Place = {
  id: string;
  clubId?: string;
  flag?: string;
  name: string;
  city: Data<City>;
  address: [postalCode: string, street: string, number: string, neighborhood: string];
  coordinates?: Coordinates;
  service?: Partial<StoreRecord['service']>;
  overrides?: Omit<Data<Store>, 'id' | 'ecommerceId' | 'name'>;
};

const store = ({
  id,
  clubId,
  flag = flagIds.market,
  name,
  city,
  address,
  coordinates,
  service,
  overrides,
}: Place): StoreRecord => {
  const [postalCode, street, number, neighborhood] = address;
  return {
    id,
    // Never the same as `id`, so that a mix-up of the two shows.
    ecommerceId: `9${id}`,
    clubId: clubId ?? null,
    retailerFlagId: flag,
    name,
    slug: name
      .normalize('NFD')
      .replace(/[^\w ]/g, '')
      .toLowerCase()
      .replaceAll(' ', '-'),
    active: true,
    cnpj: '11222333000181',
    phone: '1935550100',
    whatsapp: '19955500100',
    logo: logo('Mercado Vila', 'basket', '#0b6b3a'),
    logoMobile: logo('Mercado Vila', 'basket', '#0b6b3a'),
    clubOfferImage: null,
    paymentReservation: 0,
    orderReview: true,
    headOffice: id === '101',
    itemsObservation: true,
    observationPaymentDelivery: 'O entregador leva a máquina de cartão.',
    observationPaymentPickUp: 'Pague no balcão de retirada.',
    alternativeLabel: '',
    useClearSale: false,
    externalSalesAllowed: true,
    requireAddressOnReceipt: false,
    requireConsumerDocOnReceipt: true,
    blockSuspiciousUsers: true,
    notesFooter: '<p>Ofertas válidas enquanto durarem os estoques. Imagens meramente ilustrativas.</p>',
    logisticType: 'zip_code',
    coordinates: coordinates ?? null,
    address: { postalCode, street, number, neighborhood, complement: '', city },
    service: { postalCodes: [postalCode.slice(0, 4)], radiusKm: 12, pickUp: true, ...service },
    ...overrides,
  };
};

export const stores: StoreRecord[] = [
  store({
    id: '101',
    clubId: 'u-301',
    name: 'Mercado Vila Centro',
    city: cities.santaAuroraSP,
    address: ['13570010', 'Rua das Palmeiras', '250', 'Centro'],
    coordinates: { lat: -22.3102, lng: -47.6204 },
    overrides: {
      paymentReservation: 10,
      alternativeLabel: 'Aceito receber sacolas retornáveis',
      customCartObservation: 'Produtos pesados podem variar um pouco no peso final.',
    },
  }),
  store({
    id: '102',
    clubId: 'u-302',
    name: 'Mercado Vila Jardim das Acácias',
    city: cities.santaAuroraSP,
    address: ['13572140', 'Avenida dos Ipês Amarelos', '1780', 'Jardim das Acácias'],
    coordinates: { lat: -22.3341, lng: -47.6418 },
    service: { postalCodes: ['1357'] },
    overrides: { logisticType: 'region' },
  }),
  store({
    id: '103',
    clubId: 'u-303',
    name: 'Mercado Vila Porto Jacarandá',
    city: cities.portoJacaranda,
    address: ['13610020', 'Rua do Cais Velho', '92', 'Beira-Rio'],
    coordinates: { lat: -22.4427, lng: -47.4871 },
    overrides: { logisticType: 'geo' },
  }),
  store({
    id: '104',
    clubId: 'u-304',
    name: 'Mercado Vila Santa Aurora de Minas',
    city: cities.santaAuroraMG,
    address: ['37265000', 'Praça da Matriz Nova', '15', 'Centro'],
    coordinates: { lat: -21.1315, lng: -45.3278 },
    overrides: {
      useClearSale: true,
      fingerprintClearsale: 'sandbox-fingerprint',
      requireAddressOnReceipt: true,
      observationStepTimeDelivery: 'Em dias de chuva a entrega pode atrasar até meia hora.',
      observationStepTimePickUp: 'Retire no balcão ao lado do estacionamento.',
    },
  }),
  store({
    id: '105',
    name: 'Mercado Vila Serra do Ipê',
    city: cities.serraDoIpe,
    address: ['37280030', 'Rua Tropeiro Anselmo', '601', 'Alto da Serra'],
    service: { pickUp: false, refuses: 'PICK_UP' },
  }),
  store({
    id: '106',
    flag: flagIds.express,
    name: 'Vila Express Bosque',
    city: cities.santaAuroraSP,
    address: ['13574300', 'Alameda dos Sabiás', '33', 'Bosque dos Sabiás'],
    coordinates: { lat: -22.2957, lng: -47.5986 },
    service: { postalCodes: ['13574300'], radiusKm: 1 },
  }),
  store({
    id: '107',
    flag: flagIds.express,
    name: 'Vila Express Estação',
    city: cities.portoJacaranda,
    address: ['13612200', 'Rua da Estação Antiga', '410', 'Estação'],
    coordinates: { lat: -22.4519, lng: -47.4702 },
    service: { refuses: 'DELIVERY' },
    overrides: { notesFooter: 'Ofertas válidas enquanto durarem os estoques.' },
  }),
  store({
    id: '108',
    flag: flagIds.express,
    name: 'Vila Express Lagoa',
    city: cities.santaAuroraMG,
    address: ['37266110', 'Avenida da Lagoa Serena', '2045', 'Lagoa Serena'],
    coordinates: { lat: -21.1488, lng: -45.3041 },
    overrides: { externalSalesAllowed: false, notesFooter: '' },
  }),
];

export type UnitRecord = Data<Unit> & { _id: string; retailerFlagId: string; name: string };

type ClubPlace = Omit<Place, 'overrides' | 'service' | 'clubId'> & {
  erp: string;
  shop?: string;
  flag?: string;
  mobile?: boolean;
};

const unit = ({
  id,
  erp,
  shop,
  flag = flagIds.market,
  mobile = true,
  name,
  city,
  address,
  coordinates,
}: ClubPlace): UnitRecord => {
  const [postalCode, street, number, neighborhood] = address;
  return {
    _id: id,
    id_erp: erp,
    ecommerce_id: shop ?? null,
    retailerFlagId: flag,
    name,
    mobile,
    address: `${street}, ${number}, ${neighborhood}, ${city.name} - ${city.state?.federativeUnit}`,
    address_components: {
      city: city.id,
      city_name: city.name,
      complement: '',
      federative_unit: city.state?.federativeUnit,
      federative_unit_name: city.state?.name,
      neighborhood,
      number,
      postal_code: postalCode,
      street,
    },
    // Latitude first, unlike in GeoJSON.
    location: coordinates && { type: 'Point', coordinates: [coordinates.lat, coordinates.lng] },
  };
};

const units: UnitRecord[] = [
  ...stores.flatMap(({ clubId, ecommerceId, name, address, coordinates }, index) =>
    clubId
      ? unit({
          id: clubId,
          erp: String(index + 41).padStart(4, '0'),
          shop: ecommerceId,
          name,
          city: address!.city!,
          address: [address!.postalCode!, address!.street!, address!.number!, address!.neighborhood!],
          coordinates: coordinates as Coordinates,
        })
      : [],
  ),
  unit({
    id: 'u-305',
    erp: '0061',
    name: 'Mercado Vila Depósito',
    mobile: false,
    city: cities.santaAuroraSP,
    address: ['13578900', 'Rodovia dos Laranjais', 'km 12', 'Distrito Industrial'],
    coordinates: { lat: -22.3719, lng: -47.6655 },
  }),
  unit({
    id: 'u-306',
    erp: '0071',
    flag: flagIds.emporium,
    name: 'Empório da Vila Boulevard',
    city: cities.santaAuroraSP,
    address: ['13571080', 'Rua Maestro Benvindo', '77', 'Boulevard'],
    coordinates: { lat: -22.3185, lng: -47.6129 },
  }),
  unit({
    id: 'u-307',
    erp: '0072',
    flag: flagIds.emporium,
    name: 'Empório da Vila Mirante',
    city: cities.serraDoIpe,
    address: ['37281400', 'Rua do Mirante', '1200', 'Mirante'],
    coordinates: { lat: -21.2533, lng: -45.2049 },
  }),
];

export const placeState = () => structuredClone({ stores, units, directory: directory(stores, units) });
