/*
 * Feeds `RenderHtml` the kinds of text between which it chooses: HTML, plain text, and plain text
 * with entities. HTML and entities go through the renderer, which is loaded on demand; plain text
 * is shown at once.
 */
import { RenderHtml } from './RenderHtml';

export default { title: 'RenderHtml', component: RenderHtml };

/**
 * The second link has an address that `HtmlView` doesn't accept, so it becomes a `span`: its text
 * stays, but can't be pressed. The `form` becomes a `div`, and its `input` is left out.
 */
export const Html = {
  args: {
    children: `<h2>Entrega</h2><p>De segunda a sábado, <b>das 8h às 20h</b>. Dúvidas? <a href="https://example.com">Fale
      com a gente</a> ou <a href="javascript:alert(1)">não</a>.</p><ul><li>Frete grátis acima de R$ 150,00</li>
      <li>Retirada em 2 horas</li></ul><script>alert(1)</script><form><input></form>`,
  },
};
/** As retailers' staff paste it from Word and from pages made for wide screens. */
export const Pasted = {
  args: {
    children: `<html xmlns:o="urn:schemas-microsoft-com:office:office"><head><title>Regulamento</title>
      <style>p.MsoNormal { margin: 0cm }</style><!--[if gte mso 9]><xml><w:View>Normal</w:View></xml><![endif]--></head>
      <body lang="PT-BR"><center><font size="5"><b><span style="font-size:26.0pt;line-height:115%">Regulamento do Clube de
      Vantagens<o:p></o:p></span></b></font></center>
      <p class="MsoNormal" style="margin:0cm 0cm 8.0pt 4.0cm;text-indent:-18.0pt;line-height:12px"><font face="Arial">1. O
      <st1:PersonName w:st="on">cliente</st1:PersonName> cadastrado ganha <big>10%</big> <strike>5%</strike> de volta em
      cada compra.<o:p></o:p></font></p>
      <div style="width:960px;position:absolute;left:500px;display:flex"><div style="flex:0 0 480px">Válido em todas as
      lojas.</div><div style="width:480px">Exceto aos domingos.</div></div>
      <table border="1" width="800" style="width:600.0pt;border-collapse:collapse"><caption>Prazos</caption><colgroup><col
      width="400"><col width="400"></colgroup><tr style="height:18px"><td style="width:400px;height:18px">Troca de pontos
      por vales-compra</td><td style="width:400px">até 31/12</td></tr><tr style="height:18px"><td>Retirada dos prêmios no
      balcão de atendimento</td><td><table><tr><td>até</td><td>15/01</td></tr></table></td></tr></table>
      <ol style="margin-left:36.0pt"><li style="width:700px">Um prêmio por CPF</li><li>Não vale em dinheiro</li></ol>
      <ul><li>Leve um documento</li></ul>
      <p><img src="https://example.com/mapa.png" alt="Mapa" style="width:120px;height:60px"></p>
      <p>Dúvidas? Escreva para SAC <SAC@example.com> ou ligue.</p><marquee>Boas compras!</marquee></body></html>`,
  },
};
/**
 * The "<" is followed by a space and no ">" comes later, so this doesn't count as HTML and keeps
 * its line breaks.
 */
export const PlainText = { args: { children: 'Segunda a sábado\n  das 8h às 20h\nPreço < R$ 10,00' } };
/**
 * Without tags, but with entities, the text is wrapped in `<pre>`: the renderer decodes the
 * entities, and the line break and the spaces after it survive.
 */
export const PlainTextWithEntities = {
  args: { children: 'P&atilde;o &amp; leite\n  das 8h &agrave;s 20h, ou o dia todo nas lojas do centro' },
};
