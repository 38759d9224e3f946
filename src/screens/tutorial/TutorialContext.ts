import { createContext, useContext } from 'react';
import type { Step } from '@/components/Swiper/SwiperProvider';

interface TutorialContextValue {
  /** The first start ends with a choice, a later visit with the way back. */
  isFirstTime: boolean;
  steps: Step[];
  loading: boolean;
  loadingOnline: boolean;
  currentStepIndex: number;
  canChooseStoreType: boolean;
  handleBuyInPlace: () => void;
  handleBuyOnline: () => void;
  handleFinishTutorial: () => void;
}

export const TutorialContext = createContext<TutorialContextValue | null>(null);

export function useTutorial(): TutorialContextValue {
  const value = useContext(TutorialContext);
  if (!value) throw new Error('useTutorial must be used within a TutorialProvider');
  return value;
}
