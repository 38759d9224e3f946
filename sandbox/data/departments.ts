/*
 * Turns a compact table of departments, categories and products into the records that the sandbox
 * works with. `categories` is parsed once, when the module loads; `departments` builds new records
 * on each call and nests the categories under their department by comparing ids. Ids aren't
 * written in the table: they follow from the order of its entries, through `idOf`, in both places.
 * Landing pages are added before and after the departments, with one id for all of them.
 */
import type { Data } from '../domain';
import { picture } from '../pictures';
import type { Department } from '../types.generated';

/** `categories` lists products as "name | size | price | icon", one per line; the size "kg" means sold by weight. */
type DepartmentData = {
  /**
   * Also the source of the slug: "Frios e laticínios" becomes "frios-e-laticinios". The flyers in
   * clubHome.ts refer to departments by this name.
   */
  name: string;
  /**
   * The name of a picture, used both for the small menu image and for the avatar.
   */
  icon: string;
  /**
   * Used for the department's avatar only; the menu image is drawn without it, and categories
   * don't receive it.
   */
  background: string;
  /** The last line of its products' descriptions. */
  about: string;
  /** Most products have the first brand; null means unbranded. */
  brands: [string | null, string];
  /**
   * The keys are the categories' names, and their order gives the ids. JavaScript keeps the order
   * in which such keys are written, except for keys that are whole numbers, which would move to
   * the front. checkout.ts looks up "Sorvetes" by name while it loads, and reads its `id` at once:
   * without a category of that name, that module would fail to load.
   */
  categories: Record<string, string>;
};

/**
 * The order matters: the first department gets the id 100, the second 200, and so on up to 1200
 * for "Pet shop". A new department at the end leaves the existing ids alone, while one in between
 * moves the ids of all that follow, and of their categories. The same holds for the categories
 * within a department: "Sorvetes" is the second category of the eighth department, so its id is
 * 802.
 */
const departmentData: DepartmentData[] = [
  {
    name: 'Hortifrúti',
    icon: 'leafy-green',
    background: '#dcf3d6',
    about: 'Colhido na região e selecionado todos os dias. Lave bem antes de consumir.',
    brands: [null, 'Sítio Pitangal'],
    categories: {
      Frutas: `
        Maçã vermelha | kg | 11,90 | red-apple
        Maçã verde | kg | 13,90 | green-apple
        Laranja-pera | kg | 4,99 | tangerine
        Limão-taiti | kg | 5,49 | lime
        Manga palmer | kg | 7,99 | mango
        Abacate | kg | 8,49 | avocado
        Abacaxi pérola | un | 7,90 | pineapple
        Melancia | kg | 2,99 | watermelon
        Morango | bandeja 250 g | 8,99 | strawberry
        Uva sem semente | bandeja 500 g | 9,90 | grapes`,
      'Verduras e legumes': `
        Tomate italiano | kg | 8,99 | tomato
        Batata lavada | kg | 5,99 | potato
        Cebola | kg | 4,79 | onion
        Cenoura | kg | 4,99 | carrot
        Pimentão verde | kg | 9,49 | bell-pepper
        Berinjela | kg | 6,49 | eggplant
        Pepino japonês | kg | 5,99 | cucumber
        Alho | pacote 200 g | 6,90 | garlic
        Brócolis | un | 7,49 | broccoli
        Alface crespa | un | 3,49 | leafy-green
        Cheiro-verde | maço | 2,99 | herb`,
    },
  },
  {
    name: 'Carnes e peixes',
    icon: 'cut-of-meat',
    background: '#fbdcdc',
    about: 'Mantenha refrigerado entre 0 °C e 4 °C e consuma em até dois dias depois de aberto.',
    brands: [null, 'Estância Seriema'],
    categories: {
      Bovinos: `
        Contrafilé bovino | kg | 49,90 | cut-of-meat
        Patinho moído | kg | 38,90 | cut-of-meat
        Costela bovina | kg | 27,90 | meat-on-bone
        Fraldinha bovina | kg | 44,90 | cut-of-meat
        Hambúrguer artesanal | 2 un | 14,90 | hamburger`,
      'Aves e suínos': `
        Filé de peito de frango | kg | 22,90 | poultry-leg
        Coxa e sobrecoxa | kg | 12,90 | poultry-leg
        Linguiça toscana | kg | 19,90 | hot-dog
        Bacon em cubos | 250 g | 13,49 | bacon
        Ovos brancos | 12 un | 11,90 | egg
        Ovos caipiras | 10 un | 14,90 | nest-with-eggs`,
      'Peixes e frutos do mar': `
        Filé de tilápia | kg | 46,90 | fish
        Sardinha fresca | kg | 16,90 | fish
        Camarão descascado | 400 g | 39,90 | shrimp
        Anéis de lula | 400 g | 34,90 | squid`,
    },
  },
  {
    name: 'Padaria',
    icon: 'croissant',
    background: '#fbe8cf',
    about: 'Saído do forno da nossa padaria. Contém glúten.',
    brands: ['Forno da Vila', 'Massa Mansa'],
    categories: {
      Pães: `
        Pão francês | kg | 17,90 | baguette-bread
        Pão de forma integral | 500 g | 9,99 | bread
        Pão de queijo | 400 g | 13,90 | bagel
        Croissant de manteiga | un | 6,90 | croissant
        Pão sírio | 6 un | 8,49 | flatbread`,
      'Bolos e salgados': `
        Bolo de cenoura com chocolate | 450 g | 18,90 | shortcake
        Bolo de fubá | 400 g | 14,90 | shortcake
        Rosquinha de coco | 300 g | 9,90 | doughnut
        Cupcake de baunilha | 4 un | 16,90 | cupcake
        Coxinha de frango | 6 un | 19,90 | dumpling
        Torta de limão | 500 g | 32,90 | pie`,
    },
  },
  {
    name: 'Frios e laticínios',
    icon: 'cheese-wedge',
    background: '#fdf3c4',
    about: 'Conserve refrigerado. Contém leite.',
    brands: ['Curral Azul', 'Serrinha'],
    categories: {
      'Queijos e frios': `
        Queijo muçarela fatiado | 150 g | 10,90 | cheese-wedge
        Queijo prato | 200 g | 13,90 | cheese-wedge
        Queijo meia cura | kg | 59,90 | cheese-wedge
        Presunto cozido fatiado | 200 g | 9,49 | bacon
        Manteiga com sal | 200 g | 12,90 | butter
        Margarina cremosa | 500 g | 8,29 | butter`,
      'Leites e iogurtes': `
        Leite desnatado | 1 L | 5,69 | glass-of-milk
        Leite sem lactose | 1 L | 6,99 | glass-of-milk
        Iogurte natural | 170 g | 3,49 | glass-of-milk
        Iogurte com mel | 500 g | 9,90 | honey-pot
        Bebida láctea de frutas | 900 g | 7,49 | peach
        Creme de leite fresco | 300 g | 9,29 | glass-of-milk`,
    },
  },
  {
    name: 'Mercearia',
    icon: 'canned-food',
    background: '#efe3d3',
    about: 'Conserve em local fresco e seco, longe da luz.',
    brands: ['Campo Sereno', 'Dona Quitéria'],
    categories: {
      'Grãos e massas': `
        Arroz integral | 1 kg | 7,49 | cooked-rice
        Feijão-carioca | 1 kg | 7,99 | beans
        Feijão-preto | 1 kg | 8,49 | beans
        Grão-de-bico | 500 g | 9,90 | beans
        Macarrão parafuso | 500 g | 4,79 | spaghetti
        Farinha de trigo | 1 kg | 5,29 | sheaf-of-rice
        Fubá mimoso | 1 kg | 4,49 | ear-of-corn
        Milho de pipoca | 500 g | 4,99 | popcorn`,
      'Óleos e temperos': `
        Sal refinado | 1 kg | 2,99 | salt
        Açúcar refinado | 1 kg | 4,69 | rock
        Vinagre de maçã | 750 ml | 4,99 | red-apple
        Orégano | 10 g | 3,29 | herb
        Pimenta-calabresa | 20 g | 3,99 | hot-pepper
        Molho de pimenta | 150 ml | 6,49 | hot-pepper`,
      'Molhos e conservas': `
        Milho-verde em conserva | 170 g | 3,79 | ear-of-corn
        Molho de tomate tradicional | 340 g | 2,99 | tomato
        Ervilha em conserva | 170 g | 3,69 | pea-pod
        Azeitona verde sem caroço | 160 g | 8,99 | olive
        Sardinha em óleo | 125 g | 6,29 | canned-food
        Atum ralado | 170 g | 7,99 | canned-food
        Palmito em rodelas | 300 g | 17,90 | jar`,
      'Café da manhã': `
        Café solúvel | 100 g | 15,90 | hot-beverage
        Chá de camomila | 15 un | 5,49 | teacup-without-handle
        Achocolatado em pó | 400 g | 8,99 | chocolate-bar
        Aveia em flocos | 500 g | 7,29 | bowl-with-spoon
        Mel de flor de laranjeira | 300 g | 21,90 | honey-pot
        Geleia de morango | 230 g | 12,49 | strawberry`,
    },
  },
  {
    name: 'Doces e biscoitos',
    icon: 'cookie',
    background: '#f6dfc8',
    about: 'Pode conter leite, soja, amendoim e castanhas.',
    brands: ['Doce Quintal', 'Tia Belinha'],
    categories: {
      Biscoitos: `
        Biscoito de maisena | 350 g | 5,99 | cookie
        Biscoito recheado de chocolate | 130 g | 2,99 | cookie
        Biscoito água e sal | 350 g | 5,79 | rice-cracker
        Cookie com gotas de chocolate | 100 g | 5,49 | cookie
        Pretzel salgado | 120 g | 6,90 | pretzel`,
      'Chocolates e balas': `
        Chocolate ao leite | 90 g | 7,49 | chocolate-bar
        Chocolate 70% cacau | 90 g | 10,90 | chocolate-bar
        Bala de goma | 100 g | 4,49 | candy
        Pirulito de frutas | 20 un | 9,90 | lollipop
        Paçoca | 16 un | 11,90 | peanuts
        Doce de leite | 400 g | 14,90 | custard`,
    },
  },
  {
    name: 'Bebidas',
    icon: 'cup-with-straw',
    background: '#d5ecf8',
    about: 'Sirva bem gelado.',
    brands: ['Pomar Alegre', 'Fonte Jequitibá'],
    categories: {
      'Sucos e refrigerantes': `
        Suco de laranja | 900 ml | 10,90 | tangerine
        Néctar de pêssego | 1 L | 6,49 | peach
        Refrigerante de guaraná | 2 L | 7,49 | cup-with-straw
        Refrigerante de limão | 2 L | 6,99 | lime
        Chá-mate gelado | 1,5 L | 7,90 | mate
        Água de coco | 1 L | 12,90 | coconut`,
      Águas: `
        Água mineral sem gás | 1,5 L | 2,99 | potable-water
        Água mineral com gás | 500 ml | 2,19 | bubbles
        Galão de água mineral | 5 L | 9,90 | droplet`,
      'Cervejas e vinhos': `
        Cerveja pilsen em lata | 350 ml | 3,69 | beer-mug
        Cerveja sem álcool | 350 ml | 3,99 | beer-mug
        Vinho tinto seco | 750 ml | 34,90 | wine-glass
        Espumante brut | 750 ml | 49,90 | bottle-with-popping-cork`,
    },
  },
  {
    name: 'Congelados',
    icon: 'snowflake',
    background: '#dfe9fb',
    about: 'Mantenha a −18 °C. Não recongele depois de descongelado.',
    brands: ['Geada Boa', 'Nevasquinha'],
    categories: {
      'Pratos prontos': `
        Pizza de muçarela | 460 g | 17,90 | pizza
        Lasanha à bolonhesa | 600 g | 18,90 | shallow-pan-of-food
        Batata palito | 1 kg | 16,90 | french-fries
        Empanado de frango | 300 g | 10,90 | poultry-leg
        Waffle | 6 un | 15,90 | waffle`,
      Sorvetes: `
        Sorvete de creme | 1,5 L | 24,90 | ice-cream
        Sorvete napolitano | 1,5 L | 24,90 | soft-ice-cream
        Picolé de frutas | 8 un | 16,90 | shaved-ice
        Açaí com banana | 1 L | 22,90 | blueberries`,
    },
  },
  {
    name: 'Limpeza',
    icon: 'broom',
    background: '#d6f1ee',
    about: 'Leia o rótulo antes de usar e mantenha fora do alcance de crianças e animais.',
    brands: ['Brisalim', 'Casa Faísca'],
    categories: {
      Roupas: `
        Sabão em pó | 1,6 kg | 19,90 | bubbles
        Sabão líquido | 3 L | 32,90 | lotion-bottle
        Amaciante de roupas | 2 L | 13,90 | lotion-bottle
        Prendedor de roupas | 12 un | 4,99 | safety-pin`,
      Casa: `
        Detergente neutro | 500 ml | 2,49 | lotion-bottle
        Água sanitária | 2 L | 6,99 | droplet
        Desinfetante de eucalipto | 1 L | 7,90 | lotion-bottle
        Esponja multiúso | 4 un | 5,99 | sponge
        Saco para lixo 50 L | 30 un | 14,90 | wastebasket
        Vassoura de cerdas macias | un | 16,90 | broom
        Balde com alça | 10 L | 15,90 | bucket`,
    },
  },
  {
    name: 'Higiene e beleza',
    icon: 'lotion-bottle',
    background: '#f3ddf4',
    about: 'Uso externo. Dermatologicamente testado.',
    brands: ['Florelis', 'Manhã Macia'],
    categories: {
      'Corpo e cabelo': `
        Xampu de babosa | 325 ml | 15,90 | lotion-bottle
        Condicionador de babosa | 325 ml | 17,90 | lotion-bottle
        Desodorante sem perfume | 150 ml | 13,90 | lotion-bottle
        Hidratante de aveia | 400 ml | 19,90 | lotion-bottle
        Aparelho de barbear | 2 un | 12,90 | razor`,
      'Saúde bucal': `
        Creme dental de menta | 90 g | 4,99 | tooth
        Escova de dentes macia | un | 8,90 | toothbrush
        Fio dental | 50 m | 6,99 | thread`,
    },
  },
  {
    name: 'Bebês',
    icon: 'baby-bottle',
    background: '#fce4ec',
    about: 'Produzido para a pele e o paladar dos pequenos.',
    brands: ['Soneca Boa', 'Pezinho'],
    categories: {
      'Fraldas e banho': `
        Fralda tamanho M | 40 un | 54,90 | baby
        Fralda tamanho G | 36 un | 54,90 | baby
        Lenço umedecido | 48 un | 9,90 | roll-of-paper
        Sabonete líquido infantil | 200 ml | 14,90 | soap`,
      Papinhas: `
        Papinha de maçã | 120 g | 6,49 | red-apple
        Papinha de legumes | 120 g | 6,99 | carrot
        Mamadeira | 240 ml | 27,90 | baby-bottle`,
    },
  },
  {
    name: 'Pet shop',
    icon: 'paw-prints',
    background: '#e9e3d8',
    about: 'Deixe sempre água fresca à disposição do seu bichinho.',
    brands: ['Patalegre', 'Focinho Feliz'],
    categories: {
      Cães: `
        Ração para cães adultos | 3 kg | 49,90 | dog
        Ração para filhotes | 1 kg | 24,90 | dog
        Petisco de ossinhos | 100 g | 9,90 | bone
        Bola de borracha | un | 14,90 | tennis`,
      Gatos: `
        Ração para gatos castrados | 1 kg | 32,90 | cat
        Sachê de peixe | 85 g | 3,49 | fish
        Areia higiênica | 4 kg | 16,90 | cat`,
    },
  },
];

/**
 * NFD splits an accented letter into the plain letter and a mark, and the marks are then removed:
 * "Grãos e massas" becomes "graos-e-massas". Without these two steps, "ã" would count as a
 * separator and give "gr-os-e-massas". Lowercasing has to come before the last step, which would
 * otherwise replace capitals too. A run of other characters gives a single hyphen, also at the
 * start or end of the text, where it isn't trimmed.
 */
export const slugOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-');

/**
 * `price` is in whole cents, for one unit or, with the size "kg", for one kilogram. `size` stays
 * the text from the table, such as "1,5 L", decimal comma included.
 */
export type ProductData = { name: string; size: string; price: number; icon: string };

/** A category of a department, with its products. The shop's API calls it a department too. */
export type Category = { id: string; departmentId: string; name: string; products: ProductData[] } & Pick<
  DepartmentData,
  'about' | 'brands'
>;

/**
 * The table's text starts with a line break, which the first `trim` removes; otherwise it would
 * count as a row. The indentation of the other rows goes when their cells are trimmed. A blank
 * line between rows, or a category without rows, gives a row without a price, and `price.replace`
 * then throws while the module loads. So each category needs at least one product.
 */
const parseProducts = (rows: string): ProductData[] =>
  rows
    .trim()
    .split('\n')
    .map((row) => {
      // The cast isn't checked at run time, so each row must have its four cells in this order.
      // Dropping the comma turns the price into cents: "11,90" becomes "1190" and then 1190. That
      // works only with exactly two decimals: "7,9" would become 79 cents, and "8" only 8. A
      // separator for thousands doesn't work either: "1.299,90" would become 1.2999.
      const [name, size, price, icon] = row.split('|').map((cell) => cell.trim()) as [string, string, string, string];
      return { name, size, price: Number(price.replace(',', '')), icon };
    });

/**
 * Turns a position that counts from 0 into an id: 0 gives "100" and 11 gives "1200". The steps of
 * 100 leave room for 99 categories per department; the hundredth would get the id of the next
 * department. These ids are multiples of 100, so none of them equals that of the landing pages.
 */
const idOf = (departmentIndex: number) => String((departmentIndex + 1) * 100);

/**
 * One flat list over all departments, in the order of the table. Each category carries its
 * department's `about` and `brands`, so code that has a category needn't look up the department
 * for them. The `brands` array is the same object for all categories of a department, and the list
 * itself is shared by all that import it, so treat both as read-only.
 */
export const categories = departmentData.flatMap(({ categories, about, brands }, departmentIndex) =>
  Object.entries(categories).map(([name, rows], index): Category => {
    // Kept as a string, since ids are compared as strings; the category's id needs it as a number
    // again. For the first category of "Mercearia", 500 + 0 + 1 gives "501", whereas adding to the
    // string would give "50001".
    const departmentId = idOf(departmentIndex);
    return {
      id: String(Number(departmentId) + index + 1),
      departmentId,
      name,
      about,
      brands,
      products: parseProducts(rows),
    };
  }),
);

/** Not a department: all landing pages share this id, and the app tells them apart by their slug. */
export const landingPageId = '77777';

/**
 * The same icon in two forms: 96 pixels square without a background for the menu, and 160 pixels
 * square on the department's colour for the avatar.
 */
const images = (icon: string, background: string) => ({
  menuImage: picture([icon], { width: 96, height: 96 }),
  avatarImage: picture([icon], { background, width: 160, height: 160 }),
});

/**
 * The three fields are named again so that they're certain to be strings here, whatever the API's
 * type allows.
 */
export type DepartmentRecord = Data<Department> & { id: string; name: string; slug: string };

/**
 * The slug is passed in rather than made with `slugOf`: "Leve mais, pague menos" has the slug
 * "leve-mais", not "leve-mais-pague-menos". It must differ between landing pages, as their id
 * doesn't. `children` is null here, while departments have a list.
 */
const landingPage = (name: string, slug: string, icon: string, background: string): DepartmentRecord => ({
  id: landingPageId,
  name,
  slug,
  ...images(icon, background),
  children: null,
});

/**
 * The order is that of the finished list: one landing page, the departments as in the table, then
 * the other landing page. Each call creates new records, children included, so changing one
 * state's departments affects neither `categories` nor another state. Children hold just an id, a
 * name and a slug; their products stay in `categories`, where the same id finds them.
 */
export const departments = (): DepartmentRecord[] => [
  landingPage('Ofertas da semana', 'ofertas-da-semana', 'label', '#ffe2b0'),
  ...departmentData.map(({ name, icon, background }, departmentIndex) => ({
    id: idOf(departmentIndex),
    name,
    slug: slugOf(name),
    ...images(icon, background),
    children: categories
      .filter(({ departmentId }) => departmentId === idOf(departmentIndex))
      .map((category) => ({ id: category.id, name: category.name, slug: slugOf(category.name) })),
  })),
  landingPage('Leve mais, pague menos', 'leve-mais', 'shopping-bags', '#d7efe0'),
];
