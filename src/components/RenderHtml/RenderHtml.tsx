import { startTransition, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useTheme } from '@/theme';
import type { HtmlView, TagsStyles } from './HtmlView';
import { hasEntity, isHtml } from './isHtml';

interface RenderHtmlProps {
  /** HTML, or plain text with its own line breaks. */
  children?: string | null;
  tagsStyles?: TagsStyles;
  /** For its pictures; its own width unless given. */
  contentWidth?: number;
}

let loaded: typeof HtmlView | undefined;

/** A text from the server. */
export function RenderHtml({ children, tagsStyles, contentWidth }: RenderHtmlProps) {
  const text = children ?? '';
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
    <Text style={{ color: colors.gray[800], fontFamily: fonts.text.family, fontSize: fontSizes.sm, lineHeight: 20 }}>
      {children}
    </Text>
  );
}

const loadRenderer = () => import('./HtmlView');

/** The renderer is as large as a whole feature of the app: it comes when the first such text is shown. */
function Html(props: Parameters<typeof HtmlView>[0]) {
  const [Loaded, setLoaded] = useState(() => loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (loaded) return;
    loadRenderer().then(
      // In slices, because its own parts run for the first time while it's drawn.
      ({ HtmlView }) => startTransition(() => setLoaded(() => (loaded = HtmlView))),
      () => setHasFailed(true),
    );
  }, []);

  if (Loaded) return <Loaded {...props} />;
  // The renderer's code couldn't be fetched: the bare text is better than none.
  return hasFailed ? <PlainText>{props.html.replace(/<(script|style)[^]*?<\/\1>|<[^>]*>/gi, '')}</PlainText> : null;
}
