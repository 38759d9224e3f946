import type { ReactNode } from 'react';
import { useSocialMediaQuery } from '@/api';
import { showAlert } from '@/platform/alert';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { openUrl } from '@/utils/openUrl';
import { requiredContext } from '@/utils/requiredContext';

export interface SocialMediaLink {
  title: string;
  link: string | null;
  /** The name in the icon font's brand set. */
  icon: string;
}

interface SocialMediaContextValue {
  shimmerHide: boolean;
  list: readonly SocialMediaLink[];
  onClick: (link: string) => Promise<void>;
}

export const [SocialMediaContext, useSocialMedia] = requiredContext<SocialMediaContextValue>('SocialMediaProvider');

async function onClick(link: string) {
  if (await openUrl(link)) return;
  showAlert(`Não foi possível abrir no momento, tente novamente mais tarde.\n${link}`);
}

/** The selected unit's links to social media. */
export function SocialMediaProvider({ children }: { children: ReactNode }) {
  const unit = useConsumer().favoriteUnit?.id_erp;
  const { data, loading } = useSocialMediaQuery({
    variables: { unit },
    skip: !unit,
    fetchPolicy: 'cache-and-network',
    // It's at the very end of a long screen.
    context: { canWait: true },
  });
  const { __typename, ...links } = data?.socialMedia ?? {};
  const list = Object.entries(links).map(([name, link]) => ({ title: name, icon: name, link }));

  return <SocialMediaContext value={{ shimmerHide: !loading, list, onClick }}>{children}</SocialMediaContext>;
}
