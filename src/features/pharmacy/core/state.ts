import type { ResourceLink } from '@core/store/resources';
import type { Coordinates } from '@core/utils/location';
import type { ActiveFilters } from '@ui/filters/model';

import { PHARMACY_SEARCH_MODE, SORT_FILTER, type PharmacySearchMode } from './constants';
import type {
  DrugInfoResponse,
  MedicationDetailsResponse,
  MedicationNote,
  MedicationReminder,
  MedicineCabinetResponse,
  RxHistoryResponse,
} from './types/cabinet';
import type { MemberId } from './types/common';
import type {
  DrugAlternativesResponse,
  DrugDetails,
  DrugPriceDetailResponse,
  DrugSearchResult,
  FavoritePriceParams,
  PriceRequestParams,
  UIComparePriceDrugSummary,
} from './types/drugs';
import type {
  LocationSearchParams,
  PharmacyLocationsResponse,
  PriceLocationMap,
  UIPharmacyLocation,
} from './types/pharmacies';
import type { ClinicalReviewCase, ClinicalReviewMember } from './types/reviews';
import type { ProductId, RxssMemberSavings, RxssSavingsSummary } from './types/savings';

// These give the empty initial values their types, so that the state's type can be inferred.
const none = <Value>(): Value | null => null;
const unset = <Value>(): Value | undefined => undefined;
const list = <Item>(): Item[] => [];

const supplyPrices = {
  isLoading: false,
  rawResponse: none<DrugPriceDetailResponse>(),
  params: none<PriceRequestParams>(),
};

const medicineCabinet = {
  medications: [] as MedicineCabinetResponse,
  medicationLoading: false,
  medicationError: false,
  medicationDetails: none<MedicationDetailsResponse>(),
  medicationDetailsError: false,
  medicationDetailsLoading: false,
  /** The URL that the details, their error and their loading flag belong to. */
  medicationDetailsSelection: none<string>(),
  drugInfo: none<DrugInfoResponse>(),
  drugInfoError: false,
  drugInfoLoading: false,
  drugInfoSelection: none<string>(),
  drugAlternatives: none<DrugAlternativesResponse>(),
  drugAlternativesError: false,
  drugAlternativesLoading: false,
  medicationNoteSuccess: false,
  /** What the member wrote stays here until the server has saved it. By the URL of the medication's details. */
  unsavedNotes: {} as Partial<Record<string, { text: string; isSaving: boolean }>>,
  currentMedicationNote: none<MedicationNote>(),
  medicineCabinetId: list<ProductId>(),
};

const drugSearch = {
  recentSearches: list<DrugSearchResult>(),
  /** Null before a search, empty if it found nothing. */
  results: none<DrugSearchResult[]>(),
  searchPhrase: '',
  error: false,
  /** Where prices are looked up: a position, a ZIP code or "City, ST". */
  location: none<Coordinates | string>(),
  isUsingCurrentLocation: false,
  selection: none<DrugSearchResult>(),
  details: {
    supply30DayLoading: false,
    supply30DayError: false,
    supply30Day: unset<DrugDetails>(),
    supply30DayResponse: none<DrugPriceDetailResponse>(),
    supply90DayLoading: false,
    supply90DayError: false,
    supply90Day: unset<DrugDetails>(),
    supply90DayResponse: none<DrugPriceDetailResponse>(),
    /** Undefined if the member hasn't entered one and the response recommends none. */
    requestedQuantity: unset<number>(),
  },
  /** In the order opened; the last one is the drug on screen. */
  previouslyViewedNdcs: list<string>(),
};

/** Shared by the pharmacy locator and the price comparison. */
const pharmacySearch = {
  error: unset<string>(),
  /** The next page is loading. */
  isMapBusy: false,
  isSearchComplete: false,
  isSearchRunning: false,
  isUsingMapLocation: false,
  /** The action that started the locator's last search or page, so that a failed one can be retried. */
  lastSearch: unset<{ type: string; payload?: object }>(),
  mapLocation: unset<Coordinates>(),
  results: list<UIPharmacyLocation>(),
  searchPhrase: '',
  showCurrentLocation: false,
  totalResultCount: 0,
};

const noFilters: ActiveFilters = { sort: [], member: [], prescriber: [], status: [] };

export const initialState = {
  api: {
    pharmacyLocations: {
      isLoading: false,
      lastUpdatedTimestamp: 0,
      rawResponse: none<PharmacyLocationsResponse>(),
      responseError: none<{ message: string; status: number }>(),
      searchParams: none<LocationSearchParams>(),
    },
    medicineCabinet,
    rxHistory: {
      rxList: none<RxHistoryResponse>(),
      error: false,
      loading: false,
      selectedDrug: none<string>(),
    },
    drugPriceDetail: { days30: supplyPrices, days90: { ...supplyPrices } },
    favoritePharmacyDrugPriceDetail: {
      error: false,
      isLoading: false,
      rawResponse: none<DrugPriceDetailResponse>(),
      /** What the response or the error belongs to. */
      params: none<FavoritePriceParams>(),
    },
  },
  clinicalReviewsByMember: list<ClinicalReviewMember & { mid: MemberId }>(),
  clinicalReviewsList: list<ClinicalReviewCase>(),
  clinicalReviewsLoading: false,
  clinicalReviewsError: false,
  clinicalReviewDocument: {
    documentData: '' as string | null,
    documentUrl: '',
    error: false,
    loading: false,
  },
  comparePriceSearchScreen: {
    drugCode: none<string>(),
    drugSummary: none<UIComparePriceDrugSummary>(),
    hasError: false,
    /** The action that started the last comparison or page, so that a failed one can be retried. */
    lastSearch: none<{ type: string; payload?: object }>(),
    /** The place that was searched last, even if that search failed. */
    place: {} as { searchTerm?: string; coordinates?: Coordinates },
    /** The quantity that was asked for last, likewise. */
    quantity: unset<number>(),
    homeDelivery: { mailOrder: { estimatedPrice: '' } },
    priceLocationMap: none<PriceLocationMap>(),
    reuseDrugSearch: false,
    is90DayPrice: false,
    isFavoritePharmacySearch: false,
  },
  primeSso: { primeSso: none<{ cidmUrl: string }>(), primeSsoLoading: false, primeSsoError: false },
  /** The member's benefits are run by the pharmacy benefit manager. */
  hasPrime: false,
  /** Kept while `resources` is reloaded, so that the tab doesn't flicker between its two first screens. */
  isSingleSignOnOnly: false,
  homeDelivery: { orderForm: { rxMailOrderFormUrl: '', filePath: '', loading: false, error: false } },
  /** Null if the member has none, undefined until a response has said so. */
  favoritePharmacyLocation: unset<UIPharmacyLocation | null>(),
  favoritePharmacyLocationLoading: false,
  /** The favorite on screen is the member's choice, which the server may not have yet. */
  isFavoritePharmacySaving: false,
  favoritePharmacyError: false,
  pharmacyDetailScreen: { error: unset<string>(), isReady: false, location: none<UIPharmacyLocation>() },
  resourcesLoading: false,
  resourcesError: false,
  /** The links of the pharmacy home document. */
  resources: list<ResourceLink>(),
  /** The links of the first medication. Some concern the whole family, such as those of its reminders. */
  medicationResources: list<ResourceLink>(),
  searchScreen: { drugSearch, pharmacySearch, searchMode: PHARMACY_SEARCH_MODE.DRUG as PharmacySearchMode },
  prescriptionFilters: {
    activeFilters: { ...noFilters, sort: [SORT_FILTER.FILL_DATE] } as ActiveFilters,
    pendingFilters: noFilters,
  },
  reminders: {
    medicationReminders: list<MedicationReminder>(),
    medicationRemindersLoading: false,
    medicationRemindersError: false,
    showSnoozedReminders: true,
    /** The reminders screen has the focus and shows the results of updates, which the fields below hold. */
    isReminderScreenOpen: false,
    reminderSnoozed: false,
    reminderSnoozedDays: 0,
    reminderSnoozedError: false,
    reminderDismissed: false,
    reminderDismissedError: false,
  },
  rxss: {
    rxssOpportunities: { opportunities: list<RxssMemberSavings>(), loading: false, error: false },
    rxssRecommendations: {
      recommendations: list<RxssMemberSavings>(),
      /** The drug that the recommendations and both flags belong to. */
      ndc: none<string>(),
      loading: false,
      error: false,
    },
    rxssSavings: { savings: unset<RxssSavingsSummary[]>() },
  },
};

export type PharmacySliceState = typeof initialState;
