/** The analytics service's event format. */
export interface ExperienceEvent {
  xdmData: object;
}

export interface AnalyticsClient {
  sendEvent: (event: ExperienceEvent) => unknown;
  /** The analytics service's ID for this installation. */
  getExperienceCloudId: () => Promise<string>;
}
