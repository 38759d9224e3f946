/*
 * Builds sample shopping lists of two kinds: club lists hold item names as plain text, while
 * online lists refer to catalogue products by `modelId`. `listState` runs both builders anew, so
 * each result has its own arrays and can be changed without touching another.
 */
import { dayAt } from '../dates';
import { categories } from './departments';
import { ids } from './people';
import { products } from './products';

export type ClubList = { id: string; personId: string; name: string; items: { name: string; checked: boolean }[] };

export type OnlineList = {
  id: string;
  consumerId: string;
  name: string;
  items: { modelId: string; checked: boolean }[];
  createdAt: string;
  updatedAt: string;
};

/**
 * Items come as one text, separated by a comma and a space; an empty text gives no items. Every
 * fourth item from the second on is ticked: of the six in 'Feira de sábado', these are Tomate and
 * Queijo fresco.
 */
const clubList = (personId: string, index: number, name: string, items = ''): ClubList => ({
  id: `club-list-${personId}-${index}`,
  personId,
  name,
  items: items
    .split(', ')
    .filter(Boolean)
    // The app writes items in capitals.
    .map((item, itemIndex) => ({ name: item.toUpperCase(), checked: itemIndex % 4 === 1 })),
});

const onlineList = (consumerId: string, index: number, name: string, categoryNames: string[] = []): OnlineList => {
  // A product's `departmentId` is matched against category ids here. Items follow the order of
  // `products()`, not that of the given names; without names the list is empty.
  const categoryIds = categories.filter((category) => categoryNames.includes(category.name)).map(({ id }) => id);
  return {
    id: `list-${consumerId}-${index}`,
    consumerId,
    name,
    items: products()
      .filter(({ departmentId }) => departmentId && categoryIds.includes(departmentId))
      .map(({ modelId }, itemIndex) => ({ modelId, checked: itemIndex % 5 === 2 })),
    createdAt: dayAt(-30 + index, '10:15'),
    updatedAt: dayAt(-3, '20:40'),
  };
};

/** As many lists as the app allows. */
const everyDay = Array.from({ length: 30 }, (_, index) => `Dia ${index + 1}`);

const clubLists = () => [
  clubList(ids.ana, 1, 'Feira de sábado', 'Banana-prata, Tomate, Alface, Cheiro-verde, Ovos caipiras, Queijo fresco'),
  clubList(ids.ana, 2, 'Churrasco', 'Picanha, Linguiça, Carvão, Sal grosso, Pão de alho'),
  clubList(ids.ana, 3, 'Farmacinha'),
  ...everyDay.map((name, index) => clubList(ids.gilda, index + 1, name, 'Pão francês, Leite')),
];

const onlineLists = () => {
  // The extra item goes in fifth, or last in a shorter list. The ticks are already set by then, so
  // the other items keep theirs.
  const month = onlineList(ids.ana, 1, 'Compra do mês', ['Grãos e massas', 'Leites e iogurtes']);
  // No store sells it any more.
  month.items.splice(4, 0, { modelId: 'm-discontinued', checked: false });
  return [
    month,
    onlineList(ids.ana, 2, 'Churrasco', ['Bovinos', 'Cervejas e vinhos']),
    onlineList(ids.ana, 3, 'Café da manhã', ['Pães', 'Café da manhã']),
    onlineList(ids.ana, 4, 'Festa da Júlia'),
    ...everyDay.map((name, index) => onlineList(ids.gilda, index + 1, name)),
  ];
};

export const listState = () => ({ clubLists: clubLists(), onlineLists: onlineLists() });
