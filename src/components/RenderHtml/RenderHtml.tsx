import { startTransition, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useTheme } from '@/theme';
import { fittingLineHeight } from '@/utils/fittingLineHeight';
import type { HtmlView, TagsStyles } from './HtmlView';
import { escapeAddresses, hasEntity, isHtml } from './isHtml';

interface RenderHtmlProps {
  /** HTML, or plain text with its own line breaks. */
  children?: string | null;
  tagsStyles?: TagsStyles;
  /** The maximum width of pictures, by default the component's own width. */
  contentWidth?: number;
}

let loaded: typeof HtmlView | undefined;

/** Shows a text from the back end, HTML or plain. */
export function RenderHtml({ children, tagsStyles, contentWidth }: RenderHtmlProps) {
  const text = escapeAddresses(children ?? '');
  const [width, setWidth] = useState(contentWidth);
  const html = isHtml(text) ? text : hasEntity(text) && `<pre>${text}</pre>`;
  if (!html) return <PlainText>{text}</PlainText>;
  return (
    <Container onLayout={({ nativeEvent }) => setWidth(contentWidth ?? Math.floor(nativeEvent.layout.width))}>
      {width ? <Html html={html} width={width} tagsStyles={tagsStyles} /> : null}
    </Container>
  );
}

function PlainText({ children }: { children: string }) {
  const { colors, fonts, fontSizes } = useTheme();
  return (
    <Text
      style={{
        color: colors.gray[800],
        fontFamily: fonts.text.family,
        fontSize: fontSizes.sm,
        lineHeight: fittingLineHeight(20),
      }}
    >
      {children}
    </Text>
  );
}

const loadRenderer = () => import('./HtmlView');

/** Loads the renderer when HTML is first shown: its code is as large as a whole feature of the app. */
function Html(props: Parameters<typeof HtmlView>[0]) {
  const [Loaded, setLoaded] = useState(() => loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (loaded) return;
    loadRenderer().then(
      // In a transition, because the renderer's modules are evaluated during its first render.
      ({ HtmlView }) => startTransition(() => setLoaded(() => (loaded = HtmlView))),
      () => setHasFailed(true),
    );
  }, []);

  if (!Loaded && !hasFailed) return null;
  return (
    // Even an empty text has a height: it tells the terms sheet that there's nothing left to read.
    <Container minHeight={1}>{Loaded ? <Loaded {...props} /> : <PlainText>{textOf(props.html)}</PlainText>}</Container>
  );
}

/** Returns the bare text, which is better than nothing if the renderer can't be loaded. */
const textOf = (html: string) => html.replace(/<!--[^]*?-->|<(head|script|style|svg|xml)\b[^]*?<\/\1>|<[^>]*>/gi, '');
