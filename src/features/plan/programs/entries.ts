import { lazyScreen } from '@ui/navigation/lazyScreen';

export const Fennory = lazyScreen(async () => (await import('./screens/Fennory')).Fennory);
export const LearnToLive = lazyScreen(async () => (await import('./screens/LearnToLive')).LearnToLive);
export const Payments = lazyScreen(async () => (await import('./screens/Payments')).Payments);
export const EmployeeAssistanceProgram = lazyScreen(
  async () => (await import('./screens/EmployeeAssistanceProgram')).EmployeeAssistanceProgram,
);
