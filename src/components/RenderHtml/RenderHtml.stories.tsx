import { RenderHtml } from './RenderHtml';

export default { title: 'RenderHtml', component: RenderHtml };

export const Html = {
  args: {
    children: `<h2>Entrega</h2><p>De segunda a sábado, <b>das 8h às 20h</b>. Dúvidas? <a href="https://example.com">Fale
      com a gente</a> ou <a href="javascript:alert(1)">não</a>.</p><ul><li>Frete grátis acima de R$ 150,00</li>
      <li>Retirada em 2 horas</li></ul><script>alert(1)</script><form><input></form>`,
  },
};
export const PlainText = { args: { children: 'Segunda a sábado\n  das 8h às 20h\nPreço < R$ 10,00' } };
export const PlainTextWithEntities = {
  args: { children: 'P&atilde;o &amp; leite\n  das 8h &agrave;s 20h, ou o dia todo nas lojas do centro' },
};
