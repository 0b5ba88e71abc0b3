/** An assignment that the teacher publishes to class groups until a deadline. */
export interface ExtraActivityRow {
  id: string;
  tema: string;
  subtema: string | null;
  questoes: string;
  anexo_url: string | null;
  anexo_tipo: string | null;
  prazo_at: string;
  ativa: boolean;
}
