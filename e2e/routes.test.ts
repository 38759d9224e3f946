import { expect, test } from './test';
import { visit } from './visit';

/** The title in each route's header; empty if it shows the retailer's logo, or if the screen has its own title. */
const headers = {
  club: {
    offers_schedule: '',
    cashback: 'Cashback',
    cashback_activation: 'CASHBACK A SER ATIVADO:',
    club_shopping_list_details: 'Lista de compras',
    economizer: '',
    economizer_details: '',
    flyer_screen: 'Encartes',
    flyer_details: '',
    offers: '',
    offers_activated: '',
    offers_product_details: '',
    points: 'Pontos',
    points_history: 'Histórico',
    points_tutorial: 'Pontuação',
    voucher_activation: 'Voucher',
    raffle: 'Sorteios',
    raffle_detail: 'Sorteios',
    raffle_products_group: '',
    raffle_rules: 'REGRAS DO SORTEIO',
    raffle_rules_web_view: 'REGRAS DO SORTEIO',
    coupons_wallet: '',
    coupons_history: '',
    coupon_details: 'DETALHES CUPOM DE DESCONTO',
    coupons_register: 'INSERIR CUPOM DE DESCONTOS',
    loyalty_card: '',
    favorites: '',
  },
  account: {
    auth: '',
    change_password: 'Meus dados',
    config: 'Configurações',
    stores: 'Nossas lojas',
    store_details: 'Nossas lojas',
    contact_us: 'Fale Conosco',
    my_addresses: 'Meus endereços',
    my_profile: 'Meus dados',
    notifications: 'Notificações',
    register: 'Cadastro',
    shopping_lists: 'Lista de compras',
    work_us: 'Trabalhe Conosco',
  },
  shop: {
    address_form: '',
    address_form_modal: '',
    barcode_scanner: 'Leitor de produtos',
    cart: 'Seu carrinho',
    checkout_payment_method: 'Pagamento',
    checkout_summary: 'Resumo da Compra',
    combo: '',
    delivery_type: '',
    delivery_mode: 'MODO DE ENTREGA',
    select_address: 'SELEÇÃO DE ENDEREÇO',
    orders: 'Compras',
    order_details: 'Detalhes da compra',
    order_review: 'Avaliação de pedido',
    product_details: '',
    search: '',
    shopping_list_details: 'Lista de compras',
    pix: 'Pagamento com Pix',
  },
  // These screens render their own header instead of the navigator's. So does `club_home`, where the tests start.
  ownHeader: { home: null, department: null, select_store_new: null, more: null, how_app_works: null },
} satisfies Record<string, Record<string, string | null>>;

const urls: Record<string, string | RegExp> = {
  offers_product_details: '/offers/',
  // Without a flyer's id, it redirects to the grid of all flyers.
  flyer_details: '/flyer_screen',
  // Several screens, each with a URL of its own.
  select_store_new: /select_store_new|store_selection/,
};

/** Back doesn't lead home from these, so each comes last in its test. */
const backUrls: Record<string, string> = {
  pix: '/order_details',
  // It opens as on a first start, where Back doesn't leave it.
  how_app_works: '/how_app_works',
};

const menuButton = (link: string) => ({
  id: link,
  link,
  title: link,
  icon: 'star',
  iconType: 'EXTERNAL',
  type: 'INTERNAL',
  buttonType: 'MENU',
  flagText: '',
  fetchCustomUrl: null,
  club: true,
  ecommerce: true,
});

test.use({ contextOptions: { reducedMotion: 'reduce' } });

for (const [group, routes] of Object.entries(headers)) {
  test(`every route opens from the menu and leads back: ${group}`, async ({ page, sandbox }) => {
    test.slow();
    sandbox.do({ action: 'setMenuButtons', buttons: Object.keys(routes).map(menuButton) });
    await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });

    for (const [route, title] of Object.entries(routes)) {
      await test.step(route, async () => {
        await page.getByRole('tab', { name: 'Mais' }).click();
        await page.getByTestId(`drawer_${route}`).click();
        // The first visit opens the tutorial.
        if (route === 'points') await page.getByRole('button', { name: 'Entendi' }).click();
        await expect(page).toHaveURL(urls[route] ?? `/${route}`);
        if (title) {
          await expect(page.getByRole('heading', { name: title, exact: true }).first()).toBeVisible();
          await expect(page).toHaveTitle(`${title} - Vostrel Deck`);
        }
        // Until the tutorial has been rendered, Back still leaves it.
        if (route === 'how_app_works') await expect(page.getByText('Economia de verdade')).toBeVisible();
        const back = page.getByTestId('backButton');
        if (title === null) {
          await expect(back).toHaveCount(0);
          await page.goBack();
        } else await back.click();
        await expect(page).toHaveURL(backUrls[route] ?? '/club_home');
      });
    }
  });
}
