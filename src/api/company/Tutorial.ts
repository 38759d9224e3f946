/*
 * Reads the title, text and image of the tutorial with a query that takes no variables, and wraps
 * it in a hook.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { TutorialQuery, TutorialQueryVariables } from '@/api/types.generated';

export const TUTORIAL_QUERY: Operation<TutorialQuery, TutorialQueryVariables> = gql`
  query Tutorial {
    tutorial {
      title
      text
      image
    }
  }
`;

export const useTutorialQuery = queryHook(TUTORIAL_QUERY);
