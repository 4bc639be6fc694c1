import type { ContentfulStatusCode } from 'hono/utils/http-status';

const statusNames: Record<number, string> = {
  400: 'BAD_REQUEST',
  401: 'UNAUTHORIZED',
  403: 'FORBIDDEN',
  404: 'NOT_FOUND',
  500: 'INTERNAL_SERVER_ERROR',
};

/** The member API's error format. */
const errorBody = (status: number, message: string, type = statusNames[status] ?? 'ERROR') => ({
  error: { message, timestamp: new Date().toISOString(), status: statusNames[status] ?? 'ERROR', type },
});

export const errorResponse = (status: ContentfulStatusCode, message: string, type?: string) =>
  Response.json(errorBody(status, message, type), { status });
