import RenderHTML, {
  defaultHTMLElementModels,
  defaultSystemFonts,
  HTMLContentModel,
  isDomElement,
  type CSSPropertyNameList,
  type CustomMixedRenderer,
  type DomVisitorCallbacks,
  type HTMLElementModelRecord,
  type MixedStyleDeclaration,
  type Node,
} from '@native-html/render';
import { useTheme } from '@/theme';
import { linkTo } from './link';
import { setReadableColors, tagColors, textColor } from './setReadableColors';

export type TagsStyles = Record<string, MixedStyleDeclaration>;

interface HtmlViewProps {
  html: string;
  width: number;
  tagsStyles?: TagsStyles;
}

const Link: CustomMixedRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} nativeProps={linkTo(props.tnode.attributes.href!.trim())} />
);
const renderers = { a: Link };

const models: HTMLElementModelRecord = defaultHTMLElementModels;
const isRendered = (tag: string) => (models[tag]?.contentModel ?? HTMLContentModel.none) !== HTMLContentModel.none;

/** The elements that the renderer doesn't know and that aren't part of a line. */
const blockTags = ['html', 'head', 'center', 'caption', 'colgroup', 'details', 'fieldset', 'form', 'legend', 'summary'];

const domVisitors: DomVisitorCallbacks = {
  onElement(element) {
    // If a text was cut off within a tag, the renderer also calls this with the whole document.
    if (!isDomElement(element)) return;
    const { tagName, attribs } = element;
    const isLink = /^\s*(https?|mailto|tel):/i.test(attribs.href ?? '');
    if (tagName === 'a' && !isLink) element.tagName = 'span';
    // The renderer would leave out the element with its text.
    if (!isRendered(tagName)) element.tagName = blockTags.includes(tagName) ? 'div' : 'span';
    // Paddings of hundreds of points leave no room for the text on a phone.
    if (attribs.style) attribs.style = attribs.style.replace(/padding[\w-]*\s*:([^;]*\s)?[1-9]\d\d[^;]*/gi, '');
    // A picture keeps its size, although `ignoredStyles` has it: as attributes.
    if (tagName === 'img') {
      const sizes = attribs.style?.matchAll(/(?:^|[;\s])(?:max-)?(width|height)\s*:\s*(auto|[\d.]+(?=px))/gi) ?? [];
      for (const [, side, size] of sizes) attribs[side!.toLowerCase()] = size!;
    }
  },
  onDocument: ({ children }) => setReadableColors(children),
};

const ignoredTags = [
  ...['iframe', 'frame', 'frameset', 'object', 'embed', 'audio', 'video'],
  ...['input', 'button', 'select', 'textarea'],
  // Browsers don't show these either, except for `xml`: Word's settings.
  ...['title', 'svg', 'canvas', 'noscript', 'noframes', 'template', 'datalist', 'xml'],
  // These would take up a line on phones, although they're empty.
  ...['meta', 'link', 'base', 'col', 'source'],
];
const isHidden = (node: Node) => isDomElement(node) && /display\s*:\s*none/i.test(node.attribs.style ?? '');

/** Editors store these for wide pages. On phones, text would lie beside the screen, and lines upon each other. */
const ignoredStyles: CSSPropertyNameList = [
  ...(['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight', 'lineHeight'] as const),
  ...(['flexBasis', 'flexDirection', 'flexGrow', 'flexShrink', 'flexWrap'] as const),
  ...(['marginLeft', 'marginRight', 'left', 'right', 'top', 'bottom', 'transform'] as const),
];

// Makes up for rounding, as `fittingLineHeight` does. These lines are of any height.
const textProps = { style: { paddingBottom: 0.01 } };
const listProps = {
  ol: { markerTextStyle: { ...textProps.style, lineHeight: undefined } },
  // The renderer centres the bullets in this height.
  ul: { markerTextStyle: { lineHeight: 20 } },
};

/** Renders HTML with native components. */
export function HtmlView({ html, width, tagsStyles }: HtmlViewProps) {
  const { fonts, fontSizes } = useTheme();
  // The renderer takes a single font family, not a CSS list.
  const family = /[^",]+/.exec(fonts.text.family)![0];
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={width}
      systemFonts={[...defaultSystemFonts, family]}
      baseStyle={{ fontFamily: family, fontSize: fontSizes.sm, color: textColor }}
      tagsStyles={{
        a: { color: tagColors.a },
        pre: { color: tagColors.pre, fontFamily: family },
        // By default, a picture is cropped if its styles give it another shape.
        img: { objectFit: 'contain' },
        ...tagsStyles,
      }}
      renderers={renderers}
      renderersProps={listProps}
      domVisitors={domVisitors}
      ignoredDomTags={ignoredTags}
      ignoreDomNode={isHidden}
      ignoredStyles={ignoredStyles}
      defaultTextProps={textProps}
    />
  );
}
