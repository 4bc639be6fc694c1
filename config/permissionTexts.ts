/** Usage descriptions for iOS permission prompts, by Info.plist key. */
export const english = {
  NSCameraUsageDescription: 'Take photos to attach to your messages.',
  NSPhotoLibraryUsageDescription: 'Choose photos to attach to your messages.',
  NSPhotoLibraryAddUsageDescription: 'Save images of your ID cards.',
  NSLocationWhenInUseUsageDescription: 'Find pharmacies and providers near you.',
};

export const spanish: typeof english = {
  NSCameraUsageDescription: 'Tome fotos para adjuntarlas a sus mensajes.',
  NSPhotoLibraryUsageDescription: 'Elija fotos para adjuntarlas a sus mensajes.',
  NSPhotoLibraryAddUsageDescription: 'Guarde imágenes de sus tarjetas de identificación.',
  NSLocationWhenInUseUsageDescription: 'Encuentre farmacias y proveedores cerca de usted.',
};
