import RenderHTML, {
  defaultSystemFonts,
  type CustomMixedRenderer,
  type DomVisitorCallbacks,
  type MixedStyleDeclaration,
} from '@native-html/render';
import { useTheme } from '@/theme';
import { linkTo } from './link';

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

const domVisitors: DomVisitorCallbacks = {
  onElement(element) {
    const isLink = /^\s*(https?|mailto|tel):/i.test(element.attribs.href ?? '');
    if (element.tagName === 'a' && !isLink) element.tagName = 'span';
  },
};

const ignoredTags = [
  ...['script', 'iframe', 'frame', 'frameset', 'object', 'embed', 'audio', 'video'],
  ...['form', 'input', 'button', 'select', 'textarea'],
];
const greyTags = ['div', 'p', 'li', 'h3', 'h4', 'h5', 'h6'];

/** Renders HTML with native components. */
export function HtmlView({ html, width, tagsStyles }: HtmlViewProps) {
  const { colors, fonts, fontSizes } = useTheme();
  // The renderer takes a single font family, not a CSS list.
  const family = /[^",]+/.exec(fonts.text.family)![0];
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={width}
      systemFonts={[...defaultSystemFonts, family]}
      baseStyle={{ fontFamily: family, fontSize: fontSizes.sm, lineHeight: 20, color: colors.gray[600] }}
      tagsStyles={{
        ...Object.fromEntries(greyTags.map((tag) => [tag, { color: colors.gray[600] }])),
        // The line height of the text is too small for headings.
        h1: { color: colors.gray[600], lineHeight: 34 },
        h2: { color: colors.gray[600], lineHeight: 26 },
        pre: { color: colors.gray[800], fontFamily: family },
        ...tagsStyles,
      }}
      renderers={renderers}
      domVisitors={domVisitors}
      ignoredDomTags={ignoredTags}
    />
  );
}
