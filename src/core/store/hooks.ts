import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from '@app/store';

/** The only way in which screens and hooks read and change the store. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
