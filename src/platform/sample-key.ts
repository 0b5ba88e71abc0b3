/** The public key of the sample school that the local server serves. It opens nothing else. */
export const sampleKey =
  'eyJhbGciOiJIUzI1NiIsInR5cCI6IkpXVCJ9.eyJpc3MiOiJzdXBhYmFzZSIsInJlZiI6ImVzY29sYS1kZS1leGVtcGxvLTAwIiwicm9sZSI6ImFub24iLCJpYXQiOjE3NjcyMjU2MDAsImV4cCI6MjA4Mjg0NDgwMH0.C1lFFVAAj297vRm_gvjkHzJdMdxq_IfyX42TSVO2Ong';
