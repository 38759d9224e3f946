/*
 * Holds the title, description and page images of a flyer, for queries that return a CurrentFlyer.
 */
import { gql } from '@/client/gql';
import type { Fragment } from '@/client/operations';
import type { FlyerFragment } from '@/api/types.generated';

export const FLYER_FRAGMENT: Fragment<FlyerFragment> = gql`
  fragment FlyerFragment on CurrentFlyer {
    description
    flyerPage {
      image
      thumbnail
    }
    title
  }
`;
