/*
 * Reads the period of the dashboard's statistics. Each schema allows its own list of period names,
 * and a missing period means today, or this week for the charts.
 */
import { z } from 'zod';
import { localDateSchema } from '../../schemas/pieces';

export const userActivityStatsSchema = z.object({ period: z.enum(['today', '7d']).default('today') });

export const articleReadRankingSchema = z.object({
  period: z.enum(['today', 'yesterday', '3d', '7d', '15d', '30d']).default('today'),
});

export const userActivitySummarySchema = z.object({
  period: z.enum(['today', '7d', '15d', '30d']).default('today'),
  localDate: localDateSchema.optional(),
});

export const dashboardChartPeriodSchema = z.object({
  period: z.enum(['thisWeek', 'lastWeek', 'thisMonth', 'lastMonth']).default('thisWeek'),
});
