/*
 * Holds the terms that a shopper accepts, with their content as ready HTML, and derives
 * acceptances from the same list. `text` runs while the module loads, so the content is built once
 * and shared by whoever imports `terms`. `accepted` walks that list, so a type added there gets an
 * acceptance without another change. Its optional version replaces that of both terms at once:
 * `accepted()` gives LOYALTY 2.1 and ECOMMERCE 1.4, while `accepted('1.0')` gives 1.0 for both.
 */
import type { AcceptedTerm, AppTerm } from '../types.generated';

/**
 * Headings are numbered by position, so the second loyalty section becomes "2. Ofertas do clube",
 * and a section put before it would make it the third. Titles and texts go in unescaped, which
 * lets "Seus dados" contain bold markup; a literal ampersand or angle bracket has to be written as
 * an entity.
 */
const text = (title: string, paragraphs: [heading: string, text: string][]) =>
  `<h2>${title}</h2>` +
  paragraphs.map(([heading, text], index) => `<h3>${index + 1}. ${heading}</h3><p>${text}</p>`).join('');

/** The current terms. Shoppers who accepted other versions are asked again. */
export const terms: AppTerm[] = [
  {
    type: 'LOYALTY',
    version: '2.1',
    label: 'Li e aceito o regulamento do Clube Vila',
    content: text('Regulamento do Clube Vila', [
      [
        'Quem pode participar',
        'Qualquer pessoa com CPF ou empresa com CNPJ que faça o cadastro gratuito no aplicativo ou no balcão de atendimento das lojas participantes.',
      ],
      [
        'Ofertas do clube',
        'Os preços do clube valem para quem se identifica no caixa antes do fim da compra. Algumas ofertas precisam ser ativadas no aplicativo e têm limite de unidades por cliente.',
      ],
      [
        'Pontos e cashback',
        'Cada real em compras vale pontos, que podem ser trocados por vales-compra. O cashback fica disponível depois da ativação e expira na data mostrada no aplicativo. Pontos e cashback não podem ser convertidos em dinheiro.',
      ],
      [
        'Seus dados',
        'Usamos o histórico de compras para montar ofertas que combinam com você. Não vendemos os seus dados. Você pode pedir a exclusão do cadastro a qualquer momento em <strong>Meus dados</strong>.',
      ],
      [
        'Mudanças neste regulamento',
        'Quando o regulamento mudar, avisaremos no aplicativo e pediremos o seu aceite de novo.',
      ],
    ]),
  },
  {
    type: 'ECOMMERCE',
    version: '1.4',
    // The app has its own text for this one.
    label: null,
    content: text('Termos da loja online', [
      [
        'Pedidos',
        'O pedido é confirmado depois da aprovação do pagamento e fica sujeito ao estoque da loja escolhida. Se um produto faltar, você decide se aceita um similar.',
      ],
      [
        'Produtos por peso',
        'Frutas, verduras, carnes e frios são pesados na separação. O valor final pode variar um pouco, para mais ou para menos, e a diferença é ajustada no pagamento.',
      ],
      [
        'Entrega e retirada',
        'As entregas são feitas no horário escolhido, no endereço informado. Para retirar na loja, apresente um documento com foto.',
      ],
      [
        'Trocas e devoluções',
        'Confira os produtos na hora. Compras feitas pelo aplicativo podem ser devolvidas em até 7 dias, exceto alimentos perecíveis em bom estado.',
      ],
    ]),
  },
];

/** Returns the acceptance of the current terms, or of an older version of each. */
export const accepted = (version?: string): AcceptedTerm[] =>
  terms.map((term) => ({ type: term.type, version: version ?? term.version }));
