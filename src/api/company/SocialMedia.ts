/*
 * Reads the social media entries of a unit, one field per network, and wraps the query in a hook.
 * `unit` is nullable, so a caller may leave it out.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { SocialMediaQuery, SocialMediaQueryVariables } from '@/api/types.generated';

export const SOCIAL_MEDIA_QUERY: Operation<SocialMediaQuery, SocialMediaQueryVariables> = gql`
  query SocialMedia($unit: String) {
    socialMedia(unit: $unit) {
      facebook
      instagram
      whatsapp
      youtube
      linkedin
      twitter
      tiktok
    }
  }
`;

export const useSocialMediaQuery = queryHook(SOCIAL_MEDIA_QUERY);
