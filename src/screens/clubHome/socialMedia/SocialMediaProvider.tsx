import type { ReactNode } from 'react';
import { useSocialMediaQuery } from '@/api';
import { showAlert } from '@/platform/alert';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { openAddress } from '@/utils/openAddress';
import { requiredContext } from '@/utils/requiredContext';

export interface SocialMediaLink {
  title: string;
  link: string | null;
  /** Its name in the icon font's set of brands. */
  icon: string;
}

interface SocialMediaContextValue {
  shimmerHide: boolean;
  list: readonly SocialMediaLink[];
  onClick: (link: string) => Promise<void>;
}

export const [SocialMediaContext, useSocialMedia] = requiredContext<SocialMediaContextValue>('SocialMediaProvider');

async function onClick(link: string) {
  if (await openAddress(link)) return;
  showAlert(`Não foi possível abrir no momento, tente novamente mais tarde.\n${link}`);
}

/** Where else the selected unit can be followed. */
export function SocialMediaProvider({ children }: { children: ReactNode }) {
  const unit = useConsumer().favoriteUnit?.id_erp;
  const { data, loading } = useSocialMediaQuery({
    variables: { unit },
    skip: !unit,
    fetchPolicy: 'cache-and-network',
    // At the very end of a long page.
    context: { canWait: true },
  });
  const { __typename, ...links } = data?.socialMedia ?? {};
  const list = Object.entries(links).map(([name, link]) => ({ title: name, icon: name, link }));

  return <SocialMediaContext value={{ shimmerHide: !loading, list, onClick }}>{children}</SocialMediaContext>;
}
