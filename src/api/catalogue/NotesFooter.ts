/*
 * Loads just the footer notes of a store, through an immediate or a lazy hook, without pulling in
 * the rest of the store's data.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { NotesFooterQuery, NotesFooterQueryVariables } from '@/api/types.generated';

export const NOTES_FOOTER_QUERY: Operation<NotesFooterQuery, NotesFooterQueryVariables> = gql`
  query NotesFooter($storeId: String!) {
    store(id: $storeId) {
      id
      notesFooter
    }
  }
`;

export const useNotesFooterQuery = queryHook(NOTES_FOOTER_QUERY);
export const useNotesFooterLazyQuery = lazyQueryHook(NOTES_FOOTER_QUERY);
