import { NOTES_FOOTER_QUERY, useNotesFooterQuery } from '@/api';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { LazySection } from '@/components/LazySection/LazySection';

const RenderHtml = lazyComponent(() =>
  import('@/components/RenderHtml/RenderHtml').then(({ RenderHtml }) => RenderHtml),
);

/** The store's own notes, at the end of the home. If they rendered before the carousels, those would push them down. */
export function Footer({ storeId, areCarouselsLoaded }: { storeId: string; areCarouselsLoaded: boolean }) {
  const variables = { storeId };
  useNotesFooterQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: { canWait: true },
  });
  // From the cache, so that the saved copy stays if the request fails.
  const notes = useCachedQuery(NOTES_FOOTER_QUERY, { variables })?.store?.notesFooter;
  if (!notes || !areCarouselsLoaded) return null;

  return (
    <LazySection height={160}>
      <Container px="t4" py="t6">
        <RenderHtml>{notes}</RenderHtml>
      </Container>
    </LazySection>
  );
}
