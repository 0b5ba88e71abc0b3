// Written by `npm run types` from supabase/migrations. Change those, not this.

interface Link {
  /**
   * The constraint's name. A query that joins two tables linked by more than one key uses it to
   * say which link it means, so it has to match the database letter for letter.
   */
  foreignKeyName: string;
  columns: string[];
  /**
   * False in each entry below: many rows may point at the same target. Embedded from this side,
   * the target is typed as one object; embedded from the target's side, these rows are a list.
   */
  isOneToOne: boolean;
  referencedRelation: string;
  /**
   * Pairs with `columns` by position: the first column here is the target of the first one there.
   * Each link below has a single pair.
   */
  referencedColumns: string[];
}

/** Triggers and defaults fill most of a new row, so no column is asked for. */
interface Table<Row, Links extends Link[] = []> {
  /**
   * What a select gives back. These types are gone at run time, so a column that has changed in
   * the database shows up as a wrong value and not as an error.
   */
  Row: Row;
  /**
   * `Partial` lets a column be left out but doesn't let it be null. For `alunos`, `{ serie: null
   * }` compiles and `{ nome_completo: null }` doesn't. A forgotten column the database insists on
   * is refused only when the request arrives.
   */
  Insert: Partial<Row>;
  Update: Partial<Row>;
  Relationships: Links;
}

/** What its error means is the procedure's own affair: a JSON answer is read as unknown. */
interface Procedure<Args, Returns> {
  /**
   * Adds null to each argument and keeps its question mark. `p_score: number` becomes `number |
   * null` and must still be given; `p_type?: string` may be null or absent. Given `never`, the
   * mapping stays `never`, which is how a procedure without arguments is written.
   */
  Args: { [Name in keyof Args]: Args[Name] | null };
  /**
   * Taken over as it stands. `callWithKeepalive` doesn't use it: its result is unknown, and an
   * empty body arrives there as null, also for procedures that say `undefined` here.
   */
  Returns: Returns;
}

/**
 * Handed to `createClient` as its type argument, which lets the client check table, column and
 * procedure names while compiling. It holds types only and adds nothing to the page.
 */
export interface Database {
  public: {
    /**
     * Each key is the table's name as it goes into the request's path, so renaming one here
     * without a migration compiles and then fails at the backend.
     */
    Tables: {
      alunos: Table<
        {
          id: string;
          student_code: string | null;
          nome_completo: string;
          serie: string | null;
          turma: string | null;
          turma_original: string | null;
          numero_chamada: number | null;
          avatar_url: string | null;
          pontos: number;
          nivel: number;
          /**
           * One fixed value, where `profiles` allows 'admin' as well. Code that takes rows of
           * either table has to work with the wider type.
           */
          role: 'aluno';
          /**
           * Null is allowed, so a school embedded through this key can be null too. The same goes
           * for `grupo_turma_id`; in `student_roster` both are required.
           */
          escola_id: string | null;
          grupo_turma_id: string | null;
          segmento: string | null;
          /**
           * Times travel as text. Turn them into milliseconds with `Date.parse` before comparing
           * them with `Date.now()`.
           */
          created_at: string;
        },
        [
          {
            foreignKeyName: 'alunos_escola_id_fkey';
            columns: ['escola_id'];
            isOneToOne: false;
            referencedRelation: 'escolas';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'alunos_grupo_turma_id_fkey';
            columns: ['grupo_turma_id'];
            isOneToOne: false;
            referencedRelation: 'grupos_turma';
            referencedColumns: ['id'];
          },
        ]
      >;
      /**
       * There is no `id` column here; a row is told by its attempt and its question.
       * `upsertWithKeepalive` merges on `id` and so doesn't suit this table or the others without
       * one.
       */
      bimester_exam_answers: Table<
        { attempt_id: string; question_id: string; ordem: number; resposta: string | null },
        [
          {
            foreignKeyName: 'bimester_exam_answers_attempt_id_fkey';
            columns: ['attempt_id'];
            isOneToOne: false;
            referencedRelation: 'bimester_exam_attempts';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'bimester_exam_answers_question_id_fkey';
            columns: ['question_id'];
            isOneToOne: false;
            referencedRelation: 'bimester_question_bank';
            referencedColumns: ['id'];
          },
        ]
      >;
      bimester_exam_attempts: Table<
        {
          id: string;
          template_id: string;
          /**
           * No relationship is listed for this column, so the student can't be embedded in a query
           * for attempts and has to be read separately. Only `template_id` leads on to another
           * table.
           */
          aluno_id: string;
          tentativa_numero: number;
          status: 'em_andamento' | 'finalizada' | 'abortada';
          questoes_total: number;
          /**
           * Null means that no result is stored, which differs from 0 right answers. With `?? 0`,
           * an attempt of 10 questions without a result would read as 0 out of 10. `nota` and
           * `finished_at` need the same care.
           */
          acertos: number | null;
          nota: number | null;
          created_at: string;
          finished_at: string | null;
        },
        [
          {
            foreignKeyName: 'bimester_exam_attempts_template_id_fkey';
            columns: ['template_id'];
            isOneToOne: false;
            referencedRelation: 'bimester_exam_templates';
            referencedColumns: ['id'];
          },
        ]
      >;
      bimester_exam_incidents: Table<
        {
          id: number;
          attempt_id: string;
          tipo: string;
          descricao: string | null;
          tempo_fora_segundos: number;
          acao_escolhida: string | null;
          counts: boolean;
          created_at: string;
          sent_as: string;
        },
        [
          {
            foreignKeyName: 'bimester_exam_incidents_attempt_id_fkey';
            columns: ['attempt_id'];
            isOneToOne: false;
            referencedRelation: 'bimester_exam_attempts';
            referencedColumns: ['id'];
          },
        ]
      >;
      bimester_exam_templates: Table<
        {
          id: string;
          livro_path: string;
          disciplina_slug: string;
          disciplina_nome: string;
          bimestre: number;
          grupo_turma_id: string | null;
          titulo: string;
          instrucoes: string | null;
          questoes_por_prova: number | null;
          nota_maxima: number;
          /**
           * Test for null before comparing. JavaScript counts null as 0 there, so `1 > null` is
           * true and a first attempt would already seem to be over the number.
           */
          max_tentativas: number | null;
          ativo: boolean;
          created_at: string;
        },
        [
          {
            foreignKeyName: 'bimester_exam_templates_grupo_turma_id_fkey';
            columns: ['grupo_turma_id'];
            isOneToOne: false;
            referencedRelation: 'grupos_turma';
            referencedColumns: ['id'];
          },
        ]
      >;
      /**
       * Without a second type argument the list of links is empty. `aluno_id` is then a plain
       * value to the compiler, and nothing can be embedded through it.
       */
      bimester_grades: Table<{
        id: string;
        aluno_id: string;
        bimestre: number;
        disciplina_slug: string;
        disciplina_nome: string | null;
        /**
         * Each of the three grades can be missing by itself. In plain JavaScript `null + 7` is 7,
         * so a sum made without a test would hide that one part has no grade yet.
         */
        nota_prova: number | null;
        nota_trabalhos: number | null;
        nota_final: number | null;
      }>;
      bimester_question_bank: Table<
        {
          id: string;
          template_id: string;
          texto_base: string | null;
          enunciado: string;
          /**
           * Any of the five can be null, so a list of choices has to drop the empty ones and still
           * keep each remaining letter with its own text: without `b`, the third choice is still
           * `c`.
           */
          alternativa_a: string | null;
          alternativa_b: string | null;
          alternativa_c: string | null;
          alternativa_d: string | null;
          alternativa_e: string | null;
          resposta_correta: string;
          ativo: boolean;
        },
        [
          {
            foreignKeyName: 'bimester_question_bank_template_id_fkey';
            columns: ['template_id'];
            isOneToOne: false;
            referencedRelation: 'bimester_exam_templates';
            referencedColumns: ['id'];
          },
        ]
      >;
      /**
       * School, class and student are written out as text and no link leads to their tables.
       * Matching a row to a student goes by `student_code`, which may be null, or by the spelling
       * of the name.
       */
      boletim: Table<{
        id: number;
        escola: string;
        turma: string;
        aluno_nome: string;
        student_code: string | null;
        disciplina: string;
        bimestre: number;
        nota_trabalhos: number | null;
        nota_prova: number | null;
        nota_total: number | null;
        atualizado_em: string;
      }>;
      book_media_entries: Table<{
        book_path: string;
        slot_key: string;
        section_id: string | null;
        target_selector: string | null;
        position: string | null;
        media_kind: string | null;
        src: string;
        title: string | null;
        caption: string | null;
        alt: string | null;
        credit: string | null;
        source_label: string | null;
        open_label: string | null;
        sort_order: number;
        enabled: boolean;
        created_at: string;
      }>;
      chat_geral: Table<{
        id: string;
        sender_id: string;
        sender_nome: string;
        /**
         * Three values, and not the same set as `role` in `profiles`: 'profile' exists only here,
         * so neither can be assigned to the other without a translation.
         */
        sender_tipo: 'admin' | 'aluno' | 'profile';
        sender_serie: string;
        escola_slug: string | null;
        escola_nome: string | null;
        content: string;
        created_at: string;
        /**
         * A row with a time here still comes back from a plain select. Whoever wants only the
         * messages that stand has to filter for null.
         */
        deleted_at: string | null;
      }>;
      chat_messages: Table<{
        id: string;
        sender_id: string;
        receiver_id: string;
        content: string | null;
        type: 'text' | 'image' | 'video' | 'audio';
        media_url: string | null;
        media_path: string | null;
        view_once: boolean;
        viewed_by: string[];
        media_expires_at: string | null;
        read_at: string | null;
        edited_at: string | null;
        deleted_at: string | null;
        created_at: string;
        /**
         * Required, unlike `read_at`, `edited_at` and `deleted_at`, so rows can be ordered by it
         * or compared with a last known time without a case for null.
         */
        changed_at: string;
      }>;
      /**
       * `alunos`, `profiles`, `grupos_turma` and `student_roster` point here by `id`, while
       * procedures such as `login_aluno` ask for the slug. Both are strings, so the compiler
       * doesn't notice when they are swapped.
       */
      escolas: Table<{
        id: string;
        slug: string;
        nome: string;
        nome_curto: string;
        ativa: boolean;
      }>;
      extra_activities: Table<{
        id: string;
        tema: string;
        subtema: string | null;
        questoes: string;
        anexo_url: string | null;
        /**
         * The type doesn't tie this to `anexo_url`: one can be null while the other is set. The
         * admin procedures take the kind as a plain string, so these three values aren't checked
         * there.
         */
        anexo_tipo: 'imagem' | 'documento' | 'link' | null;
        prazo_at: string;
        ativa: boolean;
        created_at: string;
      }>;
      /**
       * One row for each pair of activity and group. An activity meant for three groups takes
       * three rows, and both columns are required.
       */
      extra_activity_turmas: Table<
        { activity_id: string; grupo_turma_id: string },
        [
          {
            foreignKeyName: 'extra_activity_turmas_activity_id_fkey';
            columns: ['activity_id'];
            isOneToOne: false;
            referencedRelation: 'extra_activities';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'extra_activity_turmas_grupo_turma_id_fkey';
            columns: ['grupo_turma_id'];
            isOneToOne: false;
            referencedRelation: 'grupos_turma';
            referencedColumns: ['id'];
          },
        ]
      >;
      /**
       * The player must have a row in `profiles`. An id that exists only in `alunos` breaks the
       * foreign key.
       */
      game_scores: Table<
        { id: string; user_id: string; game_id: string; score: number },
        [
          {
            foreignKeyName: 'game_scores_user_id_fkey';
            columns: ['user_id'];
            isOneToOne: false;
            referencedRelation: 'profiles';
            referencedColumns: ['id'];
          },
        ]
      >;
      grupos_turma: Table<
        {
          id: string;
          escola_id: string;
          slug: string;
          nome_exibicao: string;
          ordem: number;
          ativa: boolean;
        },
        [
          {
            foreignKeyName: 'grupos_turma_escola_id_fkey';
            columns: ['escola_id'];
            isOneToOne: false;
            referencedRelation: 'escolas';
            referencedColumns: ['id'];
          },
        ]
      >;
      infracoes: Table<{
        id: string;
        created_at: string;
        aluno_id: string;
        aluno_nome: string | null;
        serie: string | null;
        turma: string | null;
        tipo: string;
        duracao_segundos: number;
        motivo_aluno: string | null;
        confirmado_pelo_aluno: boolean;
        page_url: string | null;
        notificado_professor: boolean;
        descartado_professor: boolean;
        descartado_por: string | null;
        descartado_em: string | null;
        observacao_professor: string | null;
        registrado_relatorio: boolean;
        registrado_por: string | null;
        registrado_em: string | null;
        observacao_registro: string | null;
        concluido_em: string | null;
      }>;
      mago_mensagens: Table<{
        id: string;
        titulo: string;
        texto: string;
        ativo: boolean;
        turma_destino: string | null;
        created_at: string;
      }>;
      mago_respostas: Table<
        {
          mensagem_id: string;
          respondente_id: string;
          respondente_nome: string;
          created_at: string;
        },
        [
          {
            foreignKeyName: 'mago_respostas_mensagem_id_fkey';
            columns: ['mensagem_id'];
            isOneToOne: false;
            referencedRelation: 'mago_mensagens';
            referencedColumns: ['id'];
          },
        ]
      >;
      native_push_diagnostics: Table<{
        user_id: string;
        user_type: string | null;
        user_nome: string | null;
        /**
         * Three states: true, false and null for not reported. `!native` lumps the last two
         * together; compare with `=== false` where the difference matters.
         */
        native: boolean | null;
        android: boolean | null;
        remote_push_enabled: boolean | null;
        local_permission: string | null;
        push_permission: string | null;
        has_token: boolean | null;
        token_preview: string | null;
        failure_stage: string | null;
        app_version: string | null;
        app_version_code: number | null;
        user_agent: string | null;
        updated_at: string;
      }>;
      /**
       * Written through `upsertWithKeepalive`, a second time for the same `id` replaces the first,
       * so the table keeps one row for each id and doesn't grow with every visit.
       */
      presence: Table<{ id: string; last_seen: string }>;
      profiles: Table<
        {
          id: string;
          student_code: string | null;
          /**
           * May be null here but not in `alunos` or `student_roster`, so code shared between them
           * needs a fallback for the name.
           */
          nome_completo: string | null;
          serie: string | null;
          turma: string | null;
          turma_original: string | null;
          numero_chamada: number | null;
          avatar_url: string | null;
          pontos: number;
          nivel: number;
          role: 'aluno' | 'admin';
          escola_id: string | null;
          grupo_turma_id: string | null;
          segmento: string | null;
          notif_seen_at: string | null;
          created_at: string;
          updated_at: string;
        },
        [
          {
            foreignKeyName: 'profiles_escola_id_fkey';
            columns: ['escola_id'];
            isOneToOne: false;
            referencedRelation: 'escolas';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'profiles_grupo_turma_id_fkey';
            columns: ['grupo_turma_id'];
            isOneToOne: false;
            referencedRelation: 'grupos_turma';
            referencedColumns: ['id'];
          },
        ]
      >;
      push_subscriptions: Table<{
        id: string;
        user_id: string;
        aluno_id: string | null;
        user_type: string;
        user_nome: string | null;
        endpoint: string;
        /**
         * Web Push encrypts each message with this and `auth_key`.
         * `register_native_push_subscription` takes neither, so code that sends must expect null
         * in both.
         */
        p256dh: string | null;
        auth_key: string | null;
        user_agent: string | null;
        updated_at: string;
      }>;
      /**
       * A result in `quiz_results` belongs to an entry here by `book_path` and `quiz_id` together.
       * No link is listed, so the caller has to match both columns.
       */
      quiz_catalog: Table<{
        book_path: string;
        quiz_id: string;
        book_label: string | null;
        quiz_label: string | null;
        question_total: number;
        source: string | null;
        is_active: boolean;
        updated_at: string;
      }>;
      quiz_results: Table<{
        id: string;
        user_id: string;
        book_path: string;
        book_label: string | null;
        quiz_id: string;
        quiz_label: string | null;
        correct: number;
        /**
         * The type doesn't rule out 0, and `0 / 0` is NaN, so test it before working out a share.
         * With 7 correct of 10 the share is 0.7.
         */
        total: number;
        answers: unknown;
        completed_at: string;
      }>;
      student_notifications: Table<{
        id: string;
        aluno_id: string;
        tipo: 'aviso_admin' | 'nota_bimestral';
        titulo: string | null;
        mensagem: string | null;
        payload: unknown;
        created_at: string;
      }>;
      student_roster: Table<
        {
          id: string;
          student_code: string;
          nome_completo: string;
          serie: string;
          turma_original: string | null;
          numero_chamada: number | null;
          escola_id: string;
          grupo_turma_id: string;
          segmento: string | null;
          ativo: boolean;
        },
        [
          {
            foreignKeyName: 'student_roster_escola_id_fkey';
            columns: ['escola_id'];
            isOneToOne: false;
            referencedRelation: 'escolas';
            referencedColumns: ['id'];
          },
          {
            foreignKeyName: 'student_roster_grupo_turma_id_fkey';
            columns: ['grupo_turma_id'];
            isOneToOne: false;
            referencedRelation: 'grupos_turma';
            referencedColumns: ['id'];
          },
        ]
      >;
    };
    /**
     * Postgres doesn't pass on a column's not-null rule through a view, so each column below can
     * be null, even one that is required in its table. `Insert` and `Update` come along with
     * `Table` and don't promise that a view can be written.
     */
    Views: {
      /**
       * The columns of `boletim` without `id` and `student_code`, so here only names tell the
       * students apart.
       */
      boletim_normalizado: Table<{
        escola: string | null;
        turma: string | null;
        aluno_nome: string | null;
        disciplina: string | null;
        bimestre: number | null;
        nota_trabalhos: number | null;
        nota_prova: number | null;
        nota_total: number | null;
        atualizado_em: string | null;
      }>;
      ranking_all: Table<{
        id: string | null;
        student_code: string | null;
        nome_completo: string | null;
        avatar_url: string | null;
        pontos: number | null;
        nivel: number | null;
        serie: string | null;
        numero_chamada: number | null;
        cadastrado: boolean | null;
        last_seen: string | null;
        id_type: string | null;
        escola_slug: string | null;
        escola_nome: string | null;
        grupo_turma_slug: string | null;
        grupo_turma_nome: string | null;
        posicao_escola: number | null;
      }>;
      students_with_password: Table<{ aluno_id: string | null }>;
    };
    /**
     * The backend finds a procedure by its name and the names of the arguments sent. A misspelt
     * argument isn't ignored: the call fails because no such procedure is found.
     */
    Functions: {
      admin_create_extra_activity: Procedure<
        {
          p_tema: string;
          p_subtema: string;
          p_questoes: string;
          p_anexo_url: string;
          p_anexo_tipo: string;
          p_prazo_at: string;
          p_grupo_turma_ids: string[];
        },
        unknown
      >;
      admin_delete_extra_activity: Procedure<{ p_id: string }, unknown>;
      admin_drop_push_subscriptions: Procedure<{ p_endpoints: string[] }, undefined>;
      /**
       * `never` stands for no arguments at all.
       */
      admin_list_extra_activities: Procedure<never, unknown>;
      admin_list_push_subscriptions: Procedure<
        { p_turma_destino: string; p_ids: string[] },
        unknown
      >;
      admin_set_extra_activity_ativa: Procedure<{ p_id: string; p_ativa: boolean }, unknown>;
      /**
       * Takes everything that creating takes, and the id. No argument is optional, so this isn't a
       * patch: the caller sends the unchanged values too.
       */
      admin_update_extra_activity: Procedure<
        {
          p_id: string;
          p_tema: string;
          p_subtema: string;
          p_questoes: string;
          p_anexo_url: string;
          p_anexo_tipo: string;
          p_prazo_at: string;
          p_grupo_turma_ids: string[];
        },
        unknown
      >;
      check_aluno: Procedure<
        {
          p_nome: string;
          /**
           * Leaving an optional argument out and sending null are different calls. An undefined
           * value vanishes in `JSON.stringify` and the procedure's own default applies; null is
           * sent and takes the default's place.
           */
          p_escola_slug?: string;
          p_grupo_turma_slug?: string;
          p_student_code?: string;
        },
        unknown
      >;
      cleanup_expired_media: Procedure<never, undefined>;
      complete_infraction: Procedure<
        {
          p_id: string;
          p_reason: string;
          p_confirmed: boolean;
          p_seconds?: number;
          p_metric?: string;
        },
        boolean
      >;
      create_admin_notice_notifications: Procedure<
        {
          p_titulo: string;
          p_mensagem: string;
          p_turma_destino: string;
          p_mago_message_id: string;
        },
        unknown
      >;
      /**
       * Returns nothing, so a call that succeeds doesn't tell whether a message was found and
       * changed.
       */
      delete_chat_message: Procedure<{ p_msg_id: string; p_sender_id: string }, undefined>;
      edit_chat_message: Procedure<
        { p_msg_id: string; p_sender_id: string; p_content: string },
        undefined
      >;
      find_student_roster: Procedure<{ p_nome: string }, unknown>;
      get_aluno_public: Procedure<
        { p_id: string },
        {
          /**
           * The result is a list even though one id is asked for. Take the first row and expect it
           * to be missing when the id is unknown.
           */
          id: string | null;
          nome_completo: string | null;
          avatar_url: string | null;
          serie: string | null;
          numero_chamada: number | null;
          student_code: string | null;
          escola_id: string | null;
          grupo_turma_id: string | null;
        }[]
      >;
      get_bimester_exam_questions: Procedure<{ p_attempt_id: string; p_aluno_id: string }, unknown>;
      get_public_quiz_stats: Procedure<
        { p_id: string },
        { total_quizzes: number | null; total_correct: number | null; accuracy: number | null }[]
      >;
      get_student_bimester_grades: Procedure<{ p_aluno_id: string }, unknown>;
      get_student_notifications: Procedure<{ p_aluno_id: string }, unknown>;
      login_aluno: Procedure<
        {
          p_nome: string;
          p_senha: string;
          p_escola_slug?: string;
          p_grupo_turma_slug?: string;
          p_student_code?: string;
        },
        unknown
      >;
      /**
       * The order of the roles matters: the sender is the one who wrote the messages. Swapped, the
       * call compiles just the same and names the other half of the conversation.
       */
      mark_chat_read: Procedure<{ p_sender_id: string; p_receiver_id: string }, undefined>;
      mark_view_once: Procedure<{ p_msg_id: string; p_viewer_id: string }, undefined>;
      recalc_nivel: Procedure<{ p_user_id: string }, unknown>;
      register_bimester_exam_incident: Procedure<
        {
          p_attempt_id: string;
          p_aluno_id: string;
          p_tipo: string;
          p_descricao?: string;
          p_tempo_fora_segundos?: number;
          p_acao_escolhida?: string;
          p_sent_as?: string;
        },
        unknown
      >;
      register_native_push_subscription: Procedure<
        {
          p_user_id: string;
          p_aluno_id: string;
          p_user_type: string;
          p_user_nome: string;
          p_endpoint: string;
          p_user_agent: string;
        },
        undefined
      >;
      /**
       * `p_quizzes` is unknown, so any value compiles. Its shape has to be right where it is
       * built.
       */
      register_quiz_catalog: Procedure<
        { p_book_path: string; p_book_label: string; p_quizzes: unknown },
        undefined
      >;
      register_web_push_subscription: Procedure<
        {
          p_endpoint: string;
          p_p256dh: string;
          p_auth_key: string;
          p_user_nome: string;
          p_user_agent: string;
        },
        undefined
      >;
      remove_account: Procedure<{ p_id: string }, undefined>;
      reset_student_password: Procedure<{ p_aluno_id: string }, unknown>;
      save_bimester_exam_answer: Procedure<
        { p_attempt_id: string; p_aluno_id: string; p_question_id: string; p_answer: string },
        unknown
      >;
      save_game_score: Procedure<{ p_game_id: string; p_score: number }, undefined>;
      save_quiz_result: Procedure<
        {
          p_user_id: string;
          p_book_path: string;
          p_book_label: string;
          p_quiz_id: string;
          p_quiz_label: string;
          p_correct: number;
          p_total: number;
          p_answers: unknown;
        },
        unknown
      >;
      send_chat_message: Procedure<
        {
          p_sender_id: string;
          p_receiver_id: string;
          p_content: string;
          /**
           * A plain string, though the column `type` takes only four values; the compiler won't
           * catch a fifth.
           */
          p_type?: string;
          p_media_url?: string;
          p_media_path?: string;
          p_view_once?: boolean;
          p_id?: string;
        },
        string
      >;
      set_student_password: Procedure<
        {
          p_nome: string;
          p_senha: string;
          p_escola_slug?: string;
          p_grupo_turma_slug?: string;
          p_student_code?: string;
        },
        unknown
      >;
      start_bimester_exam_attempt: Procedure<
        { p_aluno_id: string; p_template_id: string },
        unknown
      >;
      submit_bimester_exam_attempt: Procedure<
        {
          p_attempt_id: string;
          p_aluno_id: string;
          /**
           * Also a plain string, while the `status` column knows three values. `p_respostas` and
           * `p_incidentes` are unchecked as well.
           */
          p_force_status?: string;
          p_respostas?: unknown;
          p_incidentes?: unknown;
        },
        unknown
      >;
      update_aluno_avatar: Procedure<{ p_id: string; p_avatar_url: string }, undefined>;
      upsert_native_push_diagnostics: Procedure<
        {
          p_user_id: string;
          /**
           * Has no column of its own in `native_push_diagnostics`; the other arguments match the
           * columns there by name, and `updated_at` isn't sent.
           */
          p_aluno_id: string;
          p_user_type: string;
          p_user_nome: string;
          p_native: boolean;
          p_android: boolean;
          p_remote_push_enabled: boolean;
          p_local_permission: string;
          p_push_permission: string;
          p_has_token: boolean;
          p_token_preview: string;
          p_failure_stage: string;
          p_app_version: string;
          p_app_version_code: number;
          p_user_agent: string;
        },
        undefined
      >;
    };
  };
}
