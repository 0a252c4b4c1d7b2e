// Complimentary tickets that an organizer gives out by a CSV file.
export const CsvUploadStatus = ['pending', 'validating', 'processing', 'finished', 'failed', 'canceled'] as const;
export const CsvUploadOption = ['complimentaryTickets'] as const;

export const CSV_BATCH_STATUS = {
  VALIDATING: 'validating',
  VALIDATED: 'validated',
  PROCESSING: 'processing',
  PROCESSED: 'processed',
  FAILED: 'failed',
  CANCELED: 'canceled',
} as const;
export const CsvBatchStatus = Object.values(CSV_BATCH_STATUS);
