import { NOTES_FOOTER_QUERY, useNotesFooterQuery } from '@/api';
import { useLocal } from '@/client/local/useLocal';
import { Container } from '@/components/Container/Container';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { Nearby } from '@/components/Nearby/Nearby';

const RenderHtml = deferredPart(() =>
  import('@/components/RenderHtml/RenderHtml').then(({ RenderHtml }) => RenderHtml),
);

/** The store's own notes, at the very end of the home. Drawn before the carousels, they would only be pushed down. */
export function Footer({ storeId, hasPlace }: { storeId: string; hasPlace: boolean }) {
  const variables = { storeId };
  useNotesFooterQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: { canWait: true },
  });
  // From the cache, so that what was saved stays when the request fails.
  const notes = useLocal(NOTES_FOOTER_QUERY, { variables })?.store?.notesFooter;
  if (!notes || !hasPlace) return null;

  return (
    <Nearby height={160}>
      <Container px="t4" py="t6">
        <RenderHtml>{notes}</RenderHtml>
      </Container>
    </Nearby>
  );
}
