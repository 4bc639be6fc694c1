import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from '@app/store';

/** Typed store hooks; screens and hooks access the store only through these. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
