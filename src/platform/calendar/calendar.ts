export type CalendarEvent = {
  readonly title: string;
  readonly startDate: Date;
  readonly endDate: Date;
  readonly location?: string;
  readonly notes?: string;
  /** How many minutes before the start each alarm rings. */
  readonly alarms: readonly number[];
};

export type CalendarService = {
  /** The id of the event with that title and time. None where the calendar may not or cannot be read. */
  find(event: CalendarEvent): Promise<string | undefined>;
  /** Rejects when it is refused. A browser hands the event over as a file, and so never learns an id. */
  save(event: CalendarEvent, calendarId?: string): Promise<string | undefined>;
  remove(eventId: string): Promise<void>;
};

export declare const calendar: CalendarService;
